import { LoadAndError, type ViewError } from "@/components/LoadAndError";
import { VerificationForm, type VerificationFormProps } from "./VerificationForm";

interface Props extends VerificationFormProps {
	loading: boolean;
	error: ViewError;
}

/** Asks for the code that proves that it's really the person who is signed in. */
export const TwoFactorAuthenticationView = ({ loading, error, ...form }: Props) =>
	loading || error ? (
		<LoadAndError loading={loading} error={error} />
	) : (
		<VerificationForm {...form} />
	);

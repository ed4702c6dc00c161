import { LoadAndError, type LoadAndErrorProps } from "@/components/LoadAndError";
import { VerificationForm, type VerificationFormProps } from "./VerificationForm";

type Props = VerificationFormProps & Pick<LoadAndErrorProps, "loading" | "error" | "onRetry">;

/** Asks for the code that verifies the signed-in user. */
export const TwoFactorAuthenticationView = ({ loading, error, onRetry, ...form }: Props) =>
	loading || error ? (
		<LoadAndError loading={loading} error={error} onRetry={onRetry} />
	) : (
		<VerificationForm {...form} />
	);

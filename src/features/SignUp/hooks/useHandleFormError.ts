import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import { type FormBannerErrors, FormSubmitErrorType } from "@/tessaline";
import { messages } from "../messages";

/** What the service has against each field: one text, or a list of them. */
export type ServiceErrors = Record<string, string | string[]>;

export type SignUpError =
	| { errorType: FormSubmitErrorType.NetworkError }
	| { errorType: FormSubmitErrorType.UserError; userErrors: ServiceErrors };

/** How a sign-up that failed is told: in the form's banner, and at the field that was refused. */
export function useHandleFormError() {
	const { formatMessage } = useIntl();
	const [formUserErrors, setFormUserErrors] = useState<ServiceErrors>();
	const [formBannerErrors, setFormBannerErrors] = useState<FormBannerErrors>();

	const clearErrors = useCallback(() => {
		setFormUserErrors(undefined);
		setFormBannerErrors(undefined);
	}, []);

	const handleSubmitError = useCallback(
		(error: Partial<SignUpError> | undefined) => {
			if (error?.errorType === FormSubmitErrorType.NetworkError) {
				const title = formatMessage(messages.networkError);
				return setFormBannerErrors({ bannerError: { title } });
			}
			const title = formatMessage(messages.signUpErrorDefault);
			const userErrors = error && "userErrors" in error ? error.userErrors : undefined;
			if (userErrors) setFormUserErrors(userErrors);
			setFormBannerErrors({
				bannerError: { title, messages: userErrors && Object.values(userErrors).map(joined) },
			});
		},
		[formatMessage],
	);

	return { formUserErrors, formBannerErrors, clearErrors, handleSubmitError };
}

export const joined = (texts: string | string[]): string => [texts].flat().join(", ");

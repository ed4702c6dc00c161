import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import type { SignInError } from "@/modules/Authentication/hooks";
import type { RequestErrors } from "@/modules/Authentication/requests";
import { type FormBannerErrors, FormSubmitErrorType } from "@/tessaline";
import { messages } from "../messages";

/** How a sign-in that failed is told: in the form's banner, and at the field that was refused. */
export function useHandleFormError() {
	const { formatMessage } = useIntl();
	const [formUserErrors, setFormUserErrors] = useState<RequestErrors>();
	const [formBannerErrors, setFormBannerErrors] = useState<FormBannerErrors>();

	const clearErrors = useCallback(() => {
		setFormUserErrors(undefined);
		setFormBannerErrors(undefined);
	}, []);

	const handleSubmitError = useCallback(
		(error: Partial<SignInError> | undefined) => {
			if (error?.errorType === FormSubmitErrorType.UserError) {
				const { userErrors } = error as { userErrors?: RequestErrors };
				setFormUserErrors(userErrors);
				const title = formatMessage(messages.serverValidationError);
				const texts = userErrors && Object.values(userErrors).flat();
				return setFormBannerErrors({ bannerError: { title, messages: texts } });
			}
			const text = error && "networkErrors" in error ? error.networkErrors : undefined;
			setFormBannerErrors({ bannerError: { title: text || formatMessage(messages.networkError) } });
		},
		[formatMessage],
	);

	return { formUserErrors, formBannerErrors, clearErrors, handleSubmitError };
}

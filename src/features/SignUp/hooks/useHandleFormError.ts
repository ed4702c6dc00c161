import { useIntl } from "react-intl";
import { type SignInError, useFormErrors } from "@/modules/Authentication/hooks";
import { FormSubmitErrorType } from "@/tessaline";
import { messages } from "../messages";

/** Shows why a sign-up failed. */
export function useHandleFormError() {
	const { formatMessage } = useIntl();
	const { showErrors, ...errors } = useFormErrors();
	const handleSubmitError = (error: Partial<SignInError> | undefined) => {
		if (error?.errorType === FormSubmitErrorType.NetworkError) {
			showErrors(formatMessage(messages.networkError));
			return;
		}
		const userErrors = error && "userErrors" in error ? error.userErrors : undefined;
		showErrors(formatMessage(messages.signUpErrorDefault), userErrors);
	};
	return { ...errors, handleSubmitError };
}

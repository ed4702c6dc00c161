import { useIntl } from "react-intl";
import { type SignInError, useFormErrors } from "@/modules/Authentication/hooks";
import { FormSubmitErrorType } from "@/tessaline";
import { messages } from "../messages";

/** Shows why a sign-in failed. */
export function useHandleFormError() {
	const { formatMessage } = useIntl();
	const { showErrors, ...errors } = useFormErrors();
	const handleSubmitError = (error: Partial<SignInError> | undefined) => {
		if (error?.errorType === FormSubmitErrorType.UserError) {
			const userErrors = "userErrors" in error ? error.userErrors : undefined;
			showErrors(formatMessage(messages.serverValidationError), userErrors);
			return;
		}
		const reason = error && "networkErrors" in error ? error.networkErrors : undefined;
		showErrors(reason || formatMessage(messages.networkError));
	};
	return { ...errors, handleSubmitError };
}

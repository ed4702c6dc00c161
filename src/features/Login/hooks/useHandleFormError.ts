import { useIntl } from "react-intl";
import { type SignInError, useFormErrors } from "@/modules/Authentication/hooks";
import { FormSubmitErrorType } from "@/tessaline";
import { messages } from "../messages";

/** Shows why a sign-in failed. Any other error is shown without a reason. */
export function useHandleFormError() {
	const { formatMessage } = useIntl();
	const { showErrors, ...errors } = useFormErrors();
	const handleSubmitError = (error: SignInError) => {
		if (error.errorType === FormSubmitErrorType.UserError) {
			showErrors(formatMessage(messages.serverValidationError), error.userErrors);
			return;
		}
		showErrors(error.networkErrors || formatMessage(messages.networkError));
	};
	return { ...errors, handleSubmitError };
}

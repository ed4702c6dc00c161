import { useIntl } from "react-intl";
import { type SignInError, useFormErrors } from "@/modules/Authentication/hooks";
import { FormSubmitErrorType } from "@/tessaline";
import { messages } from "../messages";

/** Shows why a sign-up failed. Any other error is shown without a reason. */
export function useHandleFormError() {
	const { formatMessage } = useIntl();
	const { showErrors, ...errors } = useFormErrors();
	const handleSubmitError = (error: SignInError) => {
		if (error.errorType === FormSubmitErrorType.NetworkError) {
			showErrors(formatMessage(messages.networkError));
			return;
		}
		showErrors(formatMessage(messages.signUpErrorDefault), error.userErrors);
	};
	return { ...errors, handleSubmitError };
}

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
			const { userErrors } = error as Extract<SignInError, { userErrors?: unknown }>;
			return showErrors(formatMessage(messages.serverValidationError), userErrors);
		}
		const text = error && "networkErrors" in error ? error.networkErrors : undefined;
		showErrors(text || formatMessage(messages.networkError));
	};
	return { ...errors, handleSubmitError };
}

import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** Nothing was sent, because the user cancelled when asked. No error is shown. */
export const cancelledByUser: FormSubmitError = {
	errorType: FormSubmitErrorType.UserError,
	userErrors: {},
};

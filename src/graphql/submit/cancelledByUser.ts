import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** Nothing was sent, and the person knows why: he was asked, and has chosen another way. */
export const cancelledByUser: FormSubmitError = {
	errorType: FormSubmitErrorType.UserError,
	userErrors: {},
};

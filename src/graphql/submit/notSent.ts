import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** As a form's save fails without a network, when nothing has left the phone: the form asks whether to try again. */
export const notSent = (reason: unknown = "Network request failed"): FormSubmitError => ({
	errorType: FormSubmitErrorType.NetworkError,
	networkErrors: String(reason),
});

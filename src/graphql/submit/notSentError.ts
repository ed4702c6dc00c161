import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** The error of a form's save if the phone is offline and nothing was sent. The form offers to try again. */
export const notSentError = (reason: unknown = "Network request failed"): FormSubmitError => ({
	errorType: FormSubmitErrorType.NetworkError,
	networkErrors: String(reason),
});

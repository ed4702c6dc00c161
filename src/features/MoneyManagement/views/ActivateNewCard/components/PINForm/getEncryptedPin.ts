import { briskoNative } from "@/platform/briskoNative";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** The PIN never leaves the phone unencrypted. */
export const getEncryptedPin = (pin: string): Promise<string> =>
	briskoNative.encryptStripeCardPin(pin).catch(() => {
		const failure: FormSubmitError = {
			errorType: FormSubmitErrorType.NetworkError,
			networkErrors: "Error",
		};
		throw failure;
	});

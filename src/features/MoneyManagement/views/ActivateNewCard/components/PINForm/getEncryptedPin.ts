import { briskoNative } from "@/platform/briskoNative";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";

/** The only form in which a PIN leaves the phone. */
export const getEncryptedPin = (pin: string): Promise<string> =>
	briskoNative.encryptStripeCardPin(pin).catch(() => {
		const failure: FormSubmitError = {
			errorType: FormSubmitErrorType.NetworkError,
			networkErrors: "Error",
		};
		throw failure;
	});

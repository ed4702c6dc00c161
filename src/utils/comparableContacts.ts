/** Identifies a phone number without its country code: the service adds one, and users may type it. */
export const comparablePhoneNumber = (number: string): string =>
	number.replace(/\D/g, "").slice(-10);

/** Identifies an e-mail address: the service may store it in lower case. */
export const comparableEmail = (address: string): string => address.trim().toLowerCase();

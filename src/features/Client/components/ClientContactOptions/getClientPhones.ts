import { type PhoneNumber, primaryFirst } from "@/components/ContactOptionsSheets";

export interface ClientPhoneSelection {
	clientSmsNumber?: string;
	clientSmsNumbers: string[];
	clientPhoneNumber?: string;
	/** The primary ones first. */
	clientPhoneNumbers: PhoneNumber[];
}

/** Which of a client's numbers to text, and which to call. */
export function getClientPhones(
	phones: readonly PhoneNumber[] | null | undefined,
): ClientPhoneSelection {
	const allPhones = phones ?? [];
	const textablePhones = allPhones.filter(({ smsAllowed }) => smsAllowed);
	const phoneToText = textablePhones.find(({ primary }) => primary) ?? textablePhones[0];
	const phoneToCall =
		allPhones.find(({ primary }) => primary) ??
		phoneToText ??
		allPhones.find(({ normalizedPhoneNumber }) => normalizedPhoneNumber) ??
		allPhones.find(({ friendly }) => friendly);
	return {
		clientSmsNumber: phoneToText && (phoneToText.normalizedPhoneNumber ?? ""),
		clientSmsNumbers: textablePhones
			.map(({ normalizedPhoneNumber }) => normalizedPhoneNumber ?? "")
			.filter((number) => number !== ""),
		clientPhoneNumber:
			phoneToCall && (phoneToCall.normalizedPhoneNumber || phoneToCall.friendly || ""),
		clientPhoneNumbers: primaryFirst(allPhones),
	};
}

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
	const all = phones ?? [];
	const texting = all.filter(({ smsAllowed }) => smsAllowed);
	const toText = texting.find(({ primary }) => primary) ?? texting[0];
	const toCall =
		all.find(({ primary }) => primary) ??
		toText ??
		all.find(({ normalizedPhoneNumber }) => normalizedPhoneNumber) ??
		all.find(({ friendly }) => friendly);
	return {
		clientSmsNumber: toText && (toText.normalizedPhoneNumber ?? ""),
		clientSmsNumbers: texting.flatMap(({ normalizedPhoneNumber }) => normalizedPhoneNumber || []),
		clientPhoneNumber: toCall && (toCall.normalizedPhoneNumber || toCall.friendly || ""),
		clientPhoneNumbers: primaryFirst(all),
	};
}

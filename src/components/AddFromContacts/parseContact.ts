import type { PhoneContact } from "@/platform/contacts";
import { comparableEmail, comparablePhoneNumber } from "@/utils/comparableContacts";
import { parseName } from "@/utils/parseName";

/** The parts of a contact that a form uses. If it has no phone numbers, the form keeps its own. */
export interface ImportedContact {
	firstName: string;
	lastName: string;
	phones?: { number: string; description: string; smsAllowed: boolean }[];
	emails?: { address: string; description: string }[];
}

const phoneTypes = new Map(
	Object.entries({
		main: "Main",
		"company main": "Main",
		work: "Work",
		mobile: "Mobile",
		"work mobile": "Mobile",
		iphone: "Mobile",
		mms: "Mobile",
		home: "Home",
		fax: "Fax",
		"work fax": "Fax",
		"home fax": "Fax",
		"other fax": "Fax",
	}),
);
const emailTypes = new Map(
	Object.entries({
		main: "Main",
		home: "Main",
		work: "Work",
		personal: "Personal",
	}),
);

/** Translates the phone's label for a number or an address into one of the business's types. */
function findType(types: ReadonlyMap<string, string>, label: string | null | undefined): string {
	if (!label) return "Main";
	return types.get(label.toLowerCase()) ?? "Other";
}
export const parsePhoneType = (label: string | null | undefined) => findType(phoneTypes, label);
export const parseEmailType = (label: string | null | undefined) => findType(emailTypes, label);

/** Android lists a number again for each account and messenger that has it, in another format. */
function removeDuplicates<Entry>(
	entries: readonly Entry[],
	getComparableText: (entry: Entry) => string,
): Entry[] {
	return entries.filter((entry, index) => {
		const text = getComparableText(entry);
		const firstIndex = entries.findIndex((otherEntry) => getComparableText(otherEntry) === text);
		return firstIndex === index;
	});
}

export function parseContact({ name, phones, emails }: PhoneContact): ImportedContact {
	const contact: ImportedContact = { ...parseName(name) };
	if (phones.length > 0) {
		const uniquePhones = removeDuplicates(phones, ({ number }) => comparablePhoneNumber(number));
		contact.phones = uniquePhones.map(({ number, type }) => {
			const description = parsePhoneType(type);
			return { number, description, smsAllowed: description !== "Fax" };
		});
	}
	if (emails.length > 0) {
		const uniqueEmails = removeDuplicates(emails, ({ address }) => comparableEmail(address));
		contact.emails = uniqueEmails.map(({ address, type }) => ({
			address,
			description: parseEmailType(type),
		}));
	}
	return contact;
}

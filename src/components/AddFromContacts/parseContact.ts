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

const phoneTypes: Record<string, string> = {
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
};
const emailTypes: Record<string, string> = {
	main: "Main",
	home: "Main",
	work: "Work",
	personal: "Personal",
};

const by = (types: Record<string, string>) => (label: string | null | undefined) => {
	const word = label?.toLowerCase();
	if (!word) return "Main";
	return (Object.hasOwn(types, word) && types[word]) || "Other";
};
export const parsePhoneType = by(phoneTypes);
export const parseEmailType = by(emailTypes);

/** Android lists a number again for each account and messenger that has it, in another format. */
const once = <Row>(rows: readonly Row[], markOf: (row: Row) => string): Row[] =>
	rows.filter((row, at) => rows.findIndex((one) => markOf(one) === markOf(row)) === at);

export function parseContact({ name, phones, emails }: PhoneContact): ImportedContact {
	return {
		...parseName(name),
		...(phones.length && {
			phones: once(phones, ({ number }) => comparablePhoneNumber(number)).map(
				({ number, type }) => {
					const description = parsePhoneType(type);
					return { number, description, smsAllowed: description !== "Fax" };
				},
			),
		}),
		...(emails.length && {
			emails: once(emails, ({ address }) => comparableEmail(address)).map(({ address, type }) => ({
				address,
				description: parseEmailType(type),
			})),
		}),
	};
}

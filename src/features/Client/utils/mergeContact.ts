import type { ImportedContact } from "@/components/AddFromContacts";
import type { ClientCreateState, EmailEntry, PhoneEntry } from "./clientCreate";

/** Without the country code of North America. */
const toComparableNumber = ({ number }: { number: string }) =>
	number.replace(/\D/g, "").replace(/^1(?=\d{10}$)/, "");
const toComparableAddress = ({ address }: { address: string }) => address.trim().toLowerCase();

interface RowsToMerge<Row> {
	/** The form's rows. */
	rows: readonly Row[];
	previousContactRows?: readonly Row[];
	contactRows?: readonly Row[];
	/** Returns a text that is equal for the same number or address. */
	getText: (row: Row) => string;
}

/** The typed rows, then the contact's rows that aren't among them. */
function mergeRows<Row>({
	rows,
	previousContactRows = [],
	contactRows = [],
	getText,
}: RowsToMerge<Row>): Row[] {
	const typedRows = rows.filter((row) => !previousContactRows.includes(row));
	// A blank row makes room for the contact's.
	const remainingRows = contactRows.length > 0 ? typedRows.filter(getText) : typedRows;
	const remainingTexts = remainingRows.map(getText);
	const newRows = contactRows.filter((row) => !remainingTexts.includes(getText(row)));
	return [...remainingRows, ...newRows];
}

/** Adds one of the phone's contacts to the form. It replaces what is unchanged of the previous contact. */
export function mergeContact(
	client: ClientCreateState,
	contact: ImportedContact,
	previousContact?: ImportedContact,
): Pick<ClientCreateState, "firstName" | "lastName" | "phones" | "emails"> {
	function mergeName(name: "firstName" | "lastName"): string | undefined {
		if (contact[name]) return contact[name];
		const isFromPreviousContact = client[name] === previousContact?.[name];
		return isFromPreviousContact ? "" : client[name];
	}
	return {
		firstName: mergeName("firstName"),
		lastName: mergeName("lastName"),
		phones: mergeRows<PhoneEntry>({
			rows: client.phones,
			previousContactRows: previousContact?.phones,
			contactRows: contact.phones,
			getText: toComparableNumber,
		}),
		emails: mergeRows<EmailEntry>({
			rows: client.emails,
			previousContactRows: previousContact?.emails,
			contactRows: contact.emails,
			getText: toComparableAddress,
		}),
	};
}

import type { EmailAddress, PhoneNumber } from "@/components/ContactOptionsSheets";
import {
	type EmailEntry,
	newEmail,
	newPhone,
	type PhoneEntry,
} from "../../../../utils/clientCreate";
import type { ContactDetailsEditMutationVariables } from "./documents.generated";

export interface ContactValues {
	phones: PhoneEntry[];
	emails: EmailEntry[];
}

export type ContactDetailsInput = ContactDetailsEditMutationVariables["input"];

/** What the client has; where there is nothing, a row to begin with. */
export function getInitialValues(
	phones: readonly PhoneNumber[],
	emails: readonly EmailAddress[],
): ContactValues {
	return {
		phones: phones.length
			? phones.map(({ id, friendly, description, smsAllowed, primary }) => ({
					id,
					number: friendly ?? "",
					description: description ?? "",
					smsAllowed: Boolean(smsAllowed),
					primary: Boolean(primary),
				}))
			: [{ ...newPhone(), primary: true }],
		emails: emails.length
			? emails.map(({ id, address, description, primary }) => ({
					id,
					address: address ?? "",
					description: description ?? "",
					primary: Boolean(primary),
				}))
			: [{ ...newEmail(), primary: true }],
	};
}

/** The service takes "MAIN" for what it answers as "Main". */
const withLabel = <Entry extends PhoneEntry | EmailEntry>({ description, ...entry }: Entry) => ({
	...entry,
	description: description ? description.toUpperCase() : undefined,
});

/**
 * The rows that are sent. A blank new one isn't, so it can't be the default either: the one that was stays,
 * or the reminders would go nowhere.
 */
function sentRows<Entry extends PhoneEntry | EmailEntry>(
	rows: readonly Entry[],
	before: readonly Entry[],
	textOf: (row: Entry) => string,
) {
	const sent = rows.filter((row) => row.id || textOf(row).trim());
	const former = before.find(({ id, primary }) => id && primary)?.id;
	const primary =
		sent.find((row) => row.primary) ?? sent.find(({ id }) => id && id === former) ?? sent[0];
	const all = sent.map((row) => withLabel({ ...row, primary: row === primary }));
	return {
		toAdd: all.filter(({ id }) => !id).map(({ id: _, ...row }) => row),
		toEdit: all.filter(({ id }) => id),
	};
}

export function buildInput(
	{ phones, emails }: ContactValues,
	before: ContactValues,
): ContactDetailsInput {
	const phoneRows = sentRows(phones, before.phones, ({ number }) => number);
	const emailRows = sentRows(emails, before.emails, ({ address }) => address);
	return {
		emailsToAdd: emailRows.toAdd,
		emailsToEdit: emailRows.toEdit,
		phonesToAdd: phoneRows.toAdd,
		phonesToEdit: phoneRows.toEdit,
	};
}

import isEqual from "fast-deep-equal";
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

type Entry = PhoneEntry | EmailEntry;

/** What was changed of a row, on the row as it is by now. */
function onNewest<Row extends Entry>(row: Row, was: Row | undefined, now: Row): Row {
	const changed = Object.entries(row).filter(([name, value]) => value !== was?.[name as keyof Row]);
	return { ...now, ...Object.fromEntries(changed) };
}

/**
 * The rows that are sent: new and changed ones. A blank new one isn't, so it can't be the default either: the
 * one that was stays, or the reminders would go nowhere.
 */
function sentRows<Row extends Entry>(
	rows: readonly Row[],
	before: readonly Row[],
	newest: readonly Row[],
	textOf: (row: Row) => string,
) {
	const held = rows.filter((row) => row.id || textOf(row).trim());
	const former = before.find(({ id, primary }) => id && primary)?.id;
	const primary =
		held.find((row) => row.primary) ?? held.find(({ id }) => id && id === former) ?? held[0];
	const all = held.map((row) => ({ ...row, primary: row === primary }));
	const find = (list: readonly Row[], { id }: Row) => list.find((row) => id && row.id === id);
	const changed = all.filter((row) => !isEqual(row, find(before, row)));
	return {
		// Somebody may have taken off the one that was changed here.
		toAdd: changed
			.filter((row) => !find(newest, row))
			.map(({ id: _, ...row }) => withLabel(row as unknown as Row)),
		toEdit: changed.flatMap((row) => {
			const now = find(newest, row);
			return now ? [withLabel(onNewest(row, find(before, row), now))] : [];
		}),
	};
}

/** What was changed since `before`; `newest` is what the client has by now. */
export function buildInput(
	{ phones, emails }: ContactValues,
	before: ContactValues,
	newest: ContactValues,
): ContactDetailsInput {
	const phoneRows = sentRows(phones, before.phones, newest.phones, ({ number }) => number);
	const emailRows = sentRows(emails, before.emails, newest.emails, ({ address }) => address);
	return {
		emailsToAdd: emailRows.toAdd,
		emailsToEdit: emailRows.toEdit,
		phonesToAdd: phoneRows.toAdd,
		phonesToEdit: phoneRows.toEdit,
	};
}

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

/** The client's numbers and addresses; an empty row where there are none. */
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

/** The service expects "MAIN" but answers "Main". */
const withLabel = <Entry extends PhoneEntry | EmailEntry>({ description, ...entry }: Entry) => ({
	...entry,
	description: description ? description.toUpperCase() : undefined,
});

type Entry = PhoneEntry | EmailEntry;

/** Applies the changes of a row to its newest version. */
function onNewest<Row extends Entry>(row: Row, was: Row | undefined, now: Row): Row {
	const changed = Object.entries(row).filter(([name, value]) => value !== was?.[name as keyof Row]);
	return { ...now, ...Object.fromEntries(changed) };
}

/**
 * The rows to send: new and changed ones. A new row left blank isn't sent, so it can't be the default: the former
 * default stays, or reminders would go nowhere.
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
	const isWritten = (row: Row) =>
		!isEqual({ ...row, primary: find(before, row)?.primary }, find(before, row));
	return {
		// A row that was changed here but removed by others is added again, unless it has only lost or gained the star.
		toAdd: changed
			.filter((row) => !find(newest, row) && isWritten(row))
			.map(({ id: _, ...row }) => withLabel(row as unknown as Row)),
		toEdit: changed.flatMap((row) => {
			const now = find(newest, row);
			return now ? [withLabel(onNewest(row, find(before, row), now))] : [];
		}),
	};
}

/** The changes since `before`, applied to `newest`, the client's current values. */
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

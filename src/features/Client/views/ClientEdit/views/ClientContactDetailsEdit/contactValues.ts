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
const withUpperCaseLabel = <Entry extends PhoneEntry | EmailEntry>({
	description,
	...entry
}: Entry) => ({
	...entry,
	description: description ? description.toUpperCase() : undefined,
});

type Entry = PhoneEntry | EmailEntry;

/** Applies the changes of a row to its newest version. */
function applyRowChanges<Row extends Entry>(
	row: Row,
	rowBefore: Row | undefined,
	newestRow: Row,
): Row {
	const changed = Object.entries(row).filter(
		([name, value]) => value !== rowBefore?.[name as keyof Row],
	);
	return { ...newestRow, ...Object.fromEntries(changed) };
}

/**
 * The rows to send: new and changed ones. A new row left blank isn't sent, so it can't be the default: the former
 * default stays, or reminders would go nowhere.
 */
function getRowChanges<Row extends Entry>(
	rows: readonly Row[],
	before: readonly Row[],
	newest: readonly Row[],
	getText: (row: Row) => string,
) {
	const filledInRows = rows.filter((row) => row.id || getText(row).trim());
	const previousPrimaryId = before.find(({ id, primary }) => id && primary)?.id;
	const primary =
		filledInRows.find((row) => row.primary) ??
		filledInRows.find(({ id }) => id && id === previousPrimaryId) ??
		filledInRows[0];
	const rowsToSave = filledInRows.map((row) => ({ ...row, primary: row === primary }));
	const findSameRow = (list: readonly Row[], { id }: Row) =>
		list.find((row) => id && row.id === id);
	const changedRows = rowsToSave.filter((row) => !isEqual(row, findSameRow(before, row)));
	const hasOtherChanges = (row: Row) =>
		!isEqual({ ...row, primary: findSameRow(before, row)?.primary }, findSameRow(before, row));
	return {
		// A row that was changed here but removed by others is added again, unless it has only lost or gained the star.
		toAdd: changedRows
			.filter((row) => !findSameRow(newest, row) && hasOtherChanges(row))
			.map(({ id: _, ...row }) => withUpperCaseLabel(row as unknown as Row)),
		toEdit: changedRows.flatMap((row) => {
			const now = findSameRow(newest, row);
			return now ? [withUpperCaseLabel(applyRowChanges(row, findSameRow(before, row), now))] : [];
		}),
	};
}

/** The changes since `before`, applied to `newest`, the client's current values. */
export function buildInput(
	{ phones, emails }: ContactValues,
	before: ContactValues,
	newest: ContactValues,
): ContactDetailsInput {
	const phoneRows = getRowChanges(phones, before.phones, newest.phones, ({ number }) => number);
	const emailRows = getRowChanges(emails, before.emails, newest.emails, ({ address }) => address);
	return {
		emailsToAdd: emailRows.toAdd,
		emailsToEdit: emailRows.toEdit,
		phonesToAdd: phoneRows.toAdd,
		phonesToEdit: phoneRows.toEdit,
	};
}

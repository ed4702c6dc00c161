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
	const phoneRows = phones.map(({ id, friendly, description, smsAllowed, primary }) => ({
		id,
		number: friendly ?? "",
		description: description ?? "",
		smsAllowed: Boolean(smsAllowed),
		primary: Boolean(primary),
	}));
	const emailRows = emails.map(({ id, address, description, primary }) => ({
		id,
		address: address ?? "",
		description: description ?? "",
		primary: Boolean(primary),
	}));
	return {
		phones: phoneRows.length > 0 ? phoneRows : [{ ...newPhone(), primary: true }],
		emails: emailRows.length > 0 ? emailRows : [{ ...newEmail(), primary: true }],
	};
}

type ContactRow = PhoneEntry | EmailEntry;

/** The service expects "MAIN", but returns "Main". */
const withUpperCaseLabel = <Row extends ContactRow>({ description, ...row }: Row) => ({
	...row,
	description: description ? description.toUpperCase() : undefined,
});

const findSameRow = <Row extends ContactRow>(rows: readonly Row[], { id }: Row) =>
	id ? rows.find((row) => row.id === id) : undefined;

/** Applies the changes of a row to its newest version. */
function applyRowChanges<Row extends ContactRow>(
	row: Row,
	rowBefore: Row | undefined,
	newestRow: Row,
): Row {
	const changedFields = Object.entries(row).filter(
		([name, value]) => value !== rowBefore?.[name as keyof Row],
	);
	return { ...newestRow, ...Object.fromEntries(changedFields) };
}

/** Without the new rows that were left blank, and with exactly one default. */
function getRowsToSave<Row extends ContactRow>(
	rows: readonly Row[],
	rowsBefore: readonly Row[],
	getText: (row: Row) => string,
): Row[] {
	const filledInRows = rows.filter((row) => row.id || getText(row).trim());
	const previousDefault = rowsBefore.find(({ id, primary }) => id && primary);
	// If a blank row was to become the default, the former one stays, or reminders would go nowhere.
	const defaultRow =
		filledInRows.find(({ primary }) => primary) ??
		(previousDefault && findSameRow(filledInRows, previousDefault)) ??
		filledInRows[0];
	return filledInRows.map((row) => ({ ...row, primary: row === defaultRow }));
}

interface RowVersions<Row> {
	rows: readonly Row[];
	rowsBefore: readonly Row[];
	newestRows: readonly Row[];
	/** The number or the address. */
	getText: (row: Row) => string;
}

/** The new and the changed rows, as the service expects them. */
function getRowChanges<Row extends ContactRow>({
	rows,
	rowsBefore,
	newestRows,
	getText,
}: RowVersions<Row>) {
	const changes = getRowsToSave(rows, rowsBefore, getText)
		.map((row) => ({
			row,
			rowBefore: findSameRow(rowsBefore, row),
			newestRow: findSameRow(newestRows, row),
		}))
		.filter(({ row, rowBefore }) => !isEqual(row, rowBefore));
	const hasOnlyOtherDefault = (row: Row, rowBefore: Row | undefined) =>
		isEqual({ ...row, primary: rowBefore?.primary }, rowBefore);
	// A row that was changed here but removed by others is added again, unless only the default has changed.
	const rowsToAdd = changes.filter(
		({ row, rowBefore, newestRow }) => !newestRow && !hasOnlyOtherDefault(row, rowBefore),
	);
	return {
		toAdd: rowsToAdd.map(({ row }) => {
			const { id: _, ...newRow } = withUpperCaseLabel(row);
			return newRow;
		}),
		toEdit: changes.flatMap(({ row, rowBefore, newestRow }) =>
			newestRow ? [withUpperCaseLabel(applyRowChanges(row, rowBefore, newestRow))] : [],
		),
	};
}

/** The changes since `valuesBefore`, applied to `newestValues`, the client's current values. */
export function buildInput(
	{ phones, emails }: ContactValues,
	valuesBefore: ContactValues,
	newestValues: ContactValues,
): ContactDetailsInput {
	const phoneRows = getRowChanges({
		rows: phones,
		rowsBefore: valuesBefore.phones,
		newestRows: newestValues.phones,
		getText: ({ number }) => number,
	});
	const emailRows = getRowChanges({
		rows: emails,
		rowsBefore: valuesBefore.emails,
		newestRows: newestValues.emails,
		getText: ({ address }) => address,
	});
	return {
		emailsToAdd: emailRows.toAdd,
		emailsToEdit: emailRows.toEdit,
		phonesToAdd: phoneRows.toAdd,
		phonesToEdit: phoneRows.toEdit,
	};
}

import { comparableEmail, comparablePhoneNumber } from "@/utils/comparableContacts";
import { findSavedIds } from "../../../../utils/findSavedIds";
import type { ContactDetailsInput } from "./contactValues";
import type { ContactDetailsFragment } from "./documents.generated";

interface ContactRow {
	id?: string | null;
	description?: string | null;
	primary?: boolean | null;
	smsAllowed?: boolean | null;
}

interface SavedContact {
	id: string;
	/** Comparable with other numbers or addresses. */
	text: string;
}

/** The numbers and addresses that a save has added. */
export interface AddedContacts {
	phones: readonly SavedContact[];
	emails: readonly SavedContact[];
}

const getAddedNumbers = ({ phonesToAdd }: ContactDetailsInput) =>
	(phonesToAdd ?? []).map(({ number }) => comparablePhoneNumber(number));
const getAddedAddresses = ({ emailsToAdd }: ContactDetailsInput) =>
	(emailsToAdd ?? []).map(({ address }) => comparableEmail(address));

/** Whether a saved row is as it was sent. The service returns "Main" for "MAIN". */
const isSavedAs = (savedRow: ContactRow, sentRow: ContactRow): boolean =>
	savedRow.id === sentRow.id &&
	(savedRow.description ?? "").toUpperCase() === (sentRow.description ?? "").toUpperCase() &&
	Boolean(savedRow.primary) === Boolean(sentRow.primary) &&
	Boolean(savedRow.smsAllowed) === Boolean(sentRow.smsAllowed);

/** Whether all edits of existing rows were saved. */
function areEditsSaved(
	{ phones, emails }: ContactDetailsFragment,
	{ phonesToEdit, emailsToEdit }: ContactDetailsInput,
): boolean {
	const arePhonesSaved = (phonesToEdit ?? []).every((sentPhone) =>
		phones.some(
			(phone) =>
				isSavedAs(phone, sentPhone) &&
				comparablePhoneNumber(phone.friendly) === comparablePhoneNumber(sentPhone.number),
		),
	);
	const areEmailsSaved = (emailsToEdit ?? []).every((sentEmail) =>
		emails.some(
			(email) =>
				isSavedAs(email, sentEmail) &&
				comparableEmail(email.address) === comparableEmail(sentEmail.address),
		),
	);
	return arePhonesSaved && areEmailsSaved;
}

/** What a save without a response has added to the client; undefined if it wasn't carried out. */
export function findAddedContacts(
	client: ContactDetailsFragment,
	input: ContactDetailsInput,
	idsBefore: readonly string[],
): AddedContacts | undefined {
	const isNew = ({ id }: { id: string }) => !idsBefore.includes(id);
	const phones = client.phones
		.filter(isNew)
		.map(({ id, friendly }) => ({ id, text: comparablePhoneNumber(friendly) }));
	const emails = client.emails
		.filter(isNew)
		.map(({ id, address }) => ({ id, text: comparableEmail(address) }));

	const numbers = getAddedNumbers(input);
	const addresses = getAddedAddresses(input);
	const hasOnlyEdits = numbers.length === 0 && addresses.length === 0;
	const isSaved = hasOnlyEdits
		? areEditsSaved(client, input)
		: numbers.every((number) => phones.some(({ text }) => text === number)) &&
			addresses.every((address) => emails.some(({ text }) => text === address));
	return isSaved ? { phones, emails } : undefined;
}

/** The same input once the new rows exist: they are changed, not added again. */
export function editAddedContacts(
	addedContacts: AddedContacts,
	input: ContactDetailsInput,
	sentInput: ContactDetailsInput,
): ContactDetailsInput {
	const phoneIds = findSavedIds(
		getAddedNumbers(input),
		getAddedNumbers(sentInput),
		addedContacts.phones,
	);
	const emailIds = findSavedIds(
		getAddedAddresses(input),
		getAddedAddresses(sentInput),
		addedContacts.emails,
	);
	const phoneRows = splitRows(input.phonesToAdd ?? [], phoneIds);
	const emailRows = splitRows(input.emailsToAdd ?? [], emailIds);
	return {
		phonesToAdd: phoneRows.toAdd,
		phonesToEdit: [...(input.phonesToEdit ?? []), ...phoneRows.toEdit],
		emailsToAdd: emailRows.toAdd,
		emailsToEdit: [...(input.emailsToEdit ?? []), ...emailRows.toEdit],
	};
}

/** Separates the rows that have an id in `savedIds`, at the same index, from those that are still to be added. */
function splitRows<Row extends ContactRow>(
	rows: readonly Row[],
	savedIds: readonly (string | undefined)[],
) {
	return {
		toAdd: rows.filter((_, index) => !savedIds[index]),
		toEdit: rows.flatMap((row, index) => {
			const id = savedIds[index];
			return id ? [{ ...row, id }] : [];
		}),
	};
}

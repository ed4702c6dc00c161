import { useApolloClient } from "@apollo/client/react";
import { apolloFormSubmitPromise, fetchNewest } from "@/graphql/submit";
import { useExistingIds, useSaveOnce } from "@/hooks/useSaveOnce";
import { comparableEmail, comparablePhoneNumber } from "@/utils/comparableContacts";
import { findSavedIds } from "../../../../utils/findSavedIds";
import { requireClient } from "../../../../utils/requireClient";
import {
	buildInput,
	type ContactDetailsInput,
	type ContactValues,
	getInitialValues,
} from "./contactValues";
import { CONTACT_DETAILS_EDIT, SAVED_CONTACT_DETAILS } from "./documents";
import type { ContactDetailsFragment } from "./documents.generated";

interface ContactRow {
	id?: string | null;
	description?: string | null;
	primary?: boolean | null;
	smsAllowed?: boolean | null;
}

const getAddedNumbers = ({ phonesToAdd }: ContactDetailsInput) =>
	(phonesToAdd ?? []).map(({ number }) => comparablePhoneNumber(number));
const getAddedAddresses = ({ emailsToAdd }: ContactDetailsInput) =>
	(emailsToAdd ?? []).map(({ address }) => comparableEmail(address));

/** Whether a saved row is as wanted. The service answers "Main" for "MAIN". */
const isSavedAs = (savedRow: ContactRow, sentRow: ContactRow): boolean =>
	savedRow.id === sentRow.id &&
	(savedRow.description ?? "").toUpperCase() === (sentRow.description ?? "").toUpperCase() &&
	Boolean(savedRow.primary) === Boolean(sentRow.primary) &&
	Boolean(savedRow.smsAllowed) === Boolean(sentRow.smsAllowed);

/** Whether all edits of existing rows were saved. */
const areEditsSaved = ({ phones, emails }: ContactDetailsFragment, input: ContactDetailsInput) =>
	(input.phonesToEdit ?? []).every((wanted) =>
		phones.some(
			(phone) =>
				isSavedAs(phone, wanted) &&
				comparablePhoneNumber(phone.friendly) === comparablePhoneNumber(wanted.number),
		),
	) &&
	(input.emailsToEdit ?? []).every((wanted) =>
		emails.some(
			(email) =>
				isSavedAs(email, wanted) &&
				comparableEmail(email.address) === comparableEmail(wanted.address),
		),
	);

/** The numbers and addresses that are new since `before`. */
function findAddedContacts({ phones, emails }: ContactDetailsFragment, before: readonly string[]) {
	const isNew = ({ id }: { id: string }) => !before.includes(id);
	return {
		phones: phones
			.filter(isNew)
			.map(({ id, friendly }) => ({ id, text: comparablePhoneNumber(friendly) })),
		emails: emails.filter(isNew).map(({ id, address }) => ({ id, text: comparableEmail(address) })),
	};
}
type AddedContacts = ReturnType<typeof findAddedContacts>;

/** The same input once the new rows exist: they are changed, not added again. */
function editAddedContacts(
	{ phones, emails }: AddedContacts,
	input: ContactDetailsInput,
	sent: ContactDetailsInput,
): ContactDetailsInput {
	const split = <Entry extends ContactRow>(
		toAdd: readonly Entry[] | null | undefined,
		ids: readonly (string | undefined)[],
	) => ({
		toAdd: (toAdd ?? []).filter((_, at) => !ids[at]),
		toEdit: (toAdd ?? []).flatMap((row, at) => (ids[at] ? { ...row, id: ids[at] } : [])),
	});
	const phoneRows = split(
		input.phonesToAdd,
		findSavedIds(getAddedNumbers(input), getAddedNumbers(sent), phones),
	);
	const emailRows = split(
		input.emailsToAdd,
		findSavedIds(getAddedAddresses(input), getAddedAddresses(sent), emails),
	);
	return {
		phonesToAdd: phoneRows.toAdd,
		phonesToEdit: [...(input.phonesToEdit ?? []), ...phoneRows.toEdit],
		emailsToAdd: emailRows.toAdd,
		emailsToEdit: [...(input.emailsToEdit ?? []), ...emailRows.toEdit],
	};
}

/** Saves a client's numbers and addresses, each new one once. Rejects with a `FormSubmitError`. */
export function useContactDetailsEdit(clientId: string) {
	const apollo = useApolloClient();
	const fetchClient = async () => {
		const { data } = await apollo.query({
			query: SAVED_CONTACT_DETAILS,
			variables: { clientId },
			fetchPolicy: "network-only",
		});
		return data?.client;
	};
	const save = async (input: ContactDetailsInput): Promise<AddedContacts> => {
		const variables = { clientId, input };
		requireClient(
			await apolloFormSubmitPromise(() =>
				apollo.mutate({ mutation: CONTACT_DETAILS_EDIT, variables }),
			),
		);
		return { phones: [], emails: [] };
	};
	const saveOnce = useSaveOnce<ContactDetailsInput, AddedContacts>({
		save,
		listExistingIds: useExistingIds(async () => {
			const { phones = [], emails = [] } = (await fetchClient()) ?? {};
			return [...phones, ...emails].map(({ id }) => id);
		}),
		async findSaved(input, _, before) {
			const client = await fetchClient();
			if (!client) return undefined;
			const [numbers, addresses] = [getAddedNumbers(input), getAddedAddresses(input)];
			const added = findAddedContacts(client, before);
			const isSaved =
				numbers.length + addresses.length
					? numbers.every((number) => added.phones.some(({ text }) => text === number)) &&
						addresses.every((address) => added.emails.some(({ text }) => text === address))
					: areEditsSaved(client, input);
			return isSaved ? added : undefined;
		},
		saveChanges: (added, input, sent) => save(editAddedContacts(added, input, sent)),
	});
	/** Applies the changes since `before` to the newest rows, which others may have changed. */
	const handleSubmit = async (values: ContactValues, before: ContactValues) => {
		const { phones, emails } = await fetchNewest(fetchClient);
		return saveOnce(buildInput(values, before, getInitialValues(phones, emails)));
	};
	return { handleSubmit };
}

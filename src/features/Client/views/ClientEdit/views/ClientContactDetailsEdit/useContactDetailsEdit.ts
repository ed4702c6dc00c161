import { useApolloClient } from "@apollo/client/react";
import { apolloFormSubmitPromise, fetchNewest } from "@/graphql/submit";
import { useExistingIds, useSaveOnce } from "@/hooks/useSaveOnce";
import { comparableEmail, comparablePhoneNumber } from "@/utils/comparableContacts";
import { idsOfSaved } from "../../../../utils/idsOfSaved";
import { needsClient } from "../../../../utils/needsClient";
import {
	buildInput,
	type ContactDetailsInput,
	type ContactValues,
	getInitialValues,
} from "./contactValues";
import { CONTACT_DETAILS_EDIT, SAVED_CONTACT_DETAILS } from "./documents";
import type { ContactDetailsFragment } from "./documents.generated";

interface Row {
	id?: string | null;
	description?: string | null;
	primary?: boolean | null;
	smsAllowed?: boolean | null;
}

const numbersOf = ({ phonesToAdd }: ContactDetailsInput) =>
	(phonesToAdd ?? []).map(({ number }) => comparablePhoneNumber(number));
const addressesOf = ({ emailsToAdd }: ContactDetailsInput) =>
	(emailsToAdd ?? []).map(({ address }) => comparableEmail(address));

/** Whether a saved row is as wanted. The service answers "Main" for "MAIN". */
const isAs = (saved: Row, wanted: Row): boolean =>
	saved.id === wanted.id &&
	(saved.description ?? "").toUpperCase() === (wanted.description ?? "").toUpperCase() &&
	Boolean(saved.primary) === Boolean(wanted.primary) &&
	Boolean(saved.smsAllowed) === Boolean(wanted.smsAllowed);

/** Whether all edits of existing rows were saved. */
const areChanged = ({ phones, emails }: ContactDetailsFragment, input: ContactDetailsInput) =>
	(input.phonesToEdit ?? []).every((wanted) =>
		phones.some(
			(phone) =>
				isAs(phone, wanted) &&
				comparablePhoneNumber(phone.friendly) === comparablePhoneNumber(wanted.number),
		),
	) &&
	(input.emailsToEdit ?? []).every((wanted) =>
		emails.some(
			(email) =>
				isAs(email, wanted) && comparableEmail(email.address) === comparableEmail(wanted.address),
		),
	);

/** The numbers and addresses that are new since `before`. */
function newOnes({ phones, emails }: ContactDetailsFragment, before: readonly string[]) {
	const isNew = ({ id }: { id: string }) => !before.includes(id);
	return {
		phones: phones
			.filter(isNew)
			.map(({ id, friendly }) => ({ id, text: comparablePhoneNumber(friendly) })),
		emails: emails.filter(isNew).map(({ id, address }) => ({ id, text: comparableEmail(address) })),
	};
}
type Added = ReturnType<typeof newOnes>;

/** The same input once the new rows exist: they are changed, not added again. */
function withoutAdded(
	{ phones, emails }: Added,
	input: ContactDetailsInput,
	sent: ContactDetailsInput,
): ContactDetailsInput {
	const split = <Entry extends Row>(
		toAdd: readonly Entry[] | null | undefined,
		ids: readonly (string | undefined)[],
	) => ({
		toAdd: (toAdd ?? []).filter((_, at) => !ids[at]),
		toEdit: (toAdd ?? []).flatMap((row, at) => (ids[at] ? { ...row, id: ids[at] } : [])),
	});
	const phoneRows = split(input.phonesToAdd, idsOfSaved(numbersOf(input), numbersOf(sent), phones));
	const emailRows = split(
		input.emailsToAdd,
		idsOfSaved(addressesOf(input), addressesOf(sent), emails),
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
	const save = async (input: ContactDetailsInput): Promise<Added> => {
		const variables = { clientId, input };
		needsClient(
			await apolloFormSubmitPromise(() =>
				apollo.mutate({ mutation: CONTACT_DETAILS_EDIT, variables }),
			),
		);
		return { phones: [], emails: [] };
	};
	const saveOnce = useSaveOnce<ContactDetailsInput, Added>({
		save,
		listExistingIds: useExistingIds(async () => {
			const { phones = [], emails = [] } = (await fetchClient()) ?? {};
			return [...phones, ...emails].map(({ id }) => id);
		}),
		async findSaved(input, _, before) {
			const client = await fetchClient();
			if (!client) return undefined;
			const [numbers, addresses] = [numbersOf(input), addressesOf(input)];
			const added = newOnes(client, before);
			const isSaved =
				numbers.length + addresses.length
					? numbers.every((number) => added.phones.some(({ text }) => text === number)) &&
						addresses.every((address) => added.emails.some(({ text }) => text === address))
					: areChanged(client, input);
			return isSaved ? added : undefined;
		},
		saveChanges: (added, input, sent) => save(withoutAdded(added, input, sent)),
	});
	/** Applies the changes since `before` to the newest rows, which others may have changed. */
	const handleSubmit = async (values: ContactValues, before: ContactValues) => {
		const { phones, emails } = await fetchNewest(fetchClient);
		return saveOnce(buildInput(values, before, getInitialValues(phones, emails)));
	};
	return { handleSubmit };
}

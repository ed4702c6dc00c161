import { useApolloClient, useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { needsClient } from "../../../../utils/needsClient";
import type { ContactDetailsInput } from "./contactValues";
import { CONTACT_DETAILS_EDIT, SAVED_CONTACT_DETAILS } from "./documents";
import type { ContactDetailsFragment } from "./documents.generated";

type Entries = readonly { id?: string | null }[] | null | undefined;

const digits = (text: string) => text.replace(/\D/g, "");

/** What the client has beyond the entries that the form was opened with. */
const newOnes = <Entry extends { id: string }>(saved: readonly Entry[], known: Entries): Entry[] =>
	saved.filter(({ id }) => !known?.some((entry) => entry.id === id));

/** Whether an attempt without an answer has added its numbers and addresses after all. */
function isSaved({ phones, emails }: ContactDetailsFragment, input: ContactDetailsInput): boolean {
	const phonesToAdd = input.phonesToAdd ?? [];
	const emailsToAdd = input.emailsToAdd ?? [];
	// Without any the same edit can be sent again.
	if (!phonesToAdd.length && !emailsToAdd.length) return false;
	const numbers = newOnes(phones, input.phonesToEdit).map((phone) =>
		digits(phone.normalizedPhoneNumber ?? phone.friendly),
	);
	const addresses = newOnes(emails, input.emailsToEdit).map(({ address }) => address);
	return (
		phonesToAdd.every(({ number }) => numbers.some((saved) => saved.endsWith(digits(number)))) &&
		emailsToAdd.every(({ address }) => addresses.includes(address.trim()))
	);
}

/** The same input for a client who has the new entries already: they are changed, not added again. */
function withoutSaved(
	{ phones, emails }: ContactDetailsFragment,
	{ phonesToAdd, phonesToEdit, emailsToAdd, emailsToEdit }: ContactDetailsInput,
): ContactDetailsInput {
	const split = <Entry extends { id?: string | null }>(
		toAdd: readonly Entry[] | null | undefined,
		saved: readonly { id: string }[],
	) => ({
		toEdit: (toAdd ?? [])
			.slice(0, saved.length)
			.map((entry, at) => ({ ...entry, id: saved[at]?.id })),
		toAdd: (toAdd ?? []).slice(saved.length),
	});
	const phoneRows = split(phonesToAdd, newOnes(phones, phonesToEdit));
	const emailRows = split(emailsToAdd, newOnes(emails, emailsToEdit));
	return {
		phonesToAdd: phoneRows.toAdd,
		phonesToEdit: [...(phonesToEdit ?? []), ...phoneRows.toEdit],
		emailsToAdd: emailRows.toAdd,
		emailsToEdit: [...(emailsToEdit ?? []), ...emailRows.toEdit],
	};
}

/** Saves a client's numbers and addresses, each new one once; rejects as forms expect it. */
export function useContactDetailsEdit(clientId: string) {
	const apollo = useApolloClient();
	const [edit, { loading, error }] = useMutation(CONTACT_DETAILS_EDIT);
	const save = async (input: ContactDetailsInput) =>
		needsClient(await apolloFormSubmitPromise(() => edit({ variables: { clientId, input } }))).data
			.client;
	const handleSubmit = useSaveOnce<ContactDetailsInput, ContactDetailsFragment>({
		save,
		async findSaved(input) {
			const { data } = await apollo.query({
				query: SAVED_CONTACT_DETAILS,
				variables: { clientId },
				fetchPolicy: "network-only",
			});
			return data?.client && isSaved(data.client, input) ? data.client : undefined;
		},
		saveChanges: (client, input) => save(withoutSaved(client, input)),
	});
	return { handleSubmit, loading, error };
}

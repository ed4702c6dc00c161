import { useApolloClient } from "@apollo/client/react";
import { apolloFormSubmitPromise, fetchNewest } from "@/graphql/submit";
import { useExistingIds, useSaveOnce } from "@/hooks/useSaveOnce";
import { idsOf } from "@/utils/mergeListChanges";
import { requireClient } from "../../../../utils/requireClient";
import {
	buildInput,
	type ContactDetailsInput,
	type ContactValues,
	getInitialValues,
} from "./contactValues";
import { CONTACT_DETAILS_EDIT, SAVED_CONTACT_DETAILS } from "./documents";
import { type AddedContacts, editAddedContacts, findAddedContacts } from "./savedContacts";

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
		const response = await apolloFormSubmitPromise(() =>
			apollo.mutate({ mutation: CONTACT_DETAILS_EDIT, variables: { clientId, input } }),
		);
		requireClient(response);
		return { phones: [], emails: [] };
	};
	const listExistingIds = useExistingIds(async () => {
		const client = await fetchClient();
		return client ? idsOf([...client.phones, ...client.emails]) : [];
	});
	const saveOnce = useSaveOnce<ContactDetailsInput, AddedContacts>({
		save,
		listExistingIds,
		async findSaved(input, _, idsBefore) {
			const client = await fetchClient();
			return client ? findAddedContacts(client, input, idsBefore) : undefined;
		},
		saveChanges: (added, input, sentInput) => save(editAddedContacts(added, input, sentInput)),
	});
	/** Applies the changes since `valuesBefore` to the newest rows, which others may have changed. */
	const handleSubmit = async (values: ContactValues, valuesBefore: ContactValues) => {
		const { phones, emails } = await fetchNewest(fetchClient);
		return saveOnce(buildInput(values, valuesBefore, getInitialValues(phones, emails)));
	};
	return { handleSubmit };
}

import { useApolloClient, useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { SAVED_USERS, USER_CREATE } from "../documents";
import type { UserCreateMutationVariables } from "../documents.generated";
import { useUserEdit } from "./useUserEdit";

type Attributes = UserCreateMutationVariables["attributes"];

/** The service may keep an address in small letters. */
const texts = (...values: (string | null | undefined)[]) =>
	values.map((value) => value?.trim().replace(/\s+/g, " ").toLowerCase() ?? "").join("\n");

/** Invites somebody once, however often answers get lost, and answers his id where the service gave one. */
export function useUserCreate() {
	const client = useApolloClient();
	const [create, { loading }] = useMutation(USER_CREATE);
	const { handleSubmit: saveChanges } = useUserEdit();
	const handleSubmit = useSaveOnce<Attributes, string | undefined>({
		async save(attributes) {
			const answer = await apolloFormSubmitPromise(() => create({ variables: { attributes } }));
			return answer.data?.user?.id;
		},
		async findSaved({ fullName, contactInfo }, since) {
			const { data } = await client.query({ query: SAVED_USERS, fetchPolicy: "no-cache" });
			const wanted = texts(fullName, contactInfo?.email, contactInfo?.phone);
			return data?.users.nodes.find(
				({ createdAt, name, email, phone }) =>
					new Date(createdAt) >= since && texts(name.full, email?.raw, phone?.raw) === wanted,
			)?.id;
		},
		async saveChanges(userId, attributes) {
			if (userId) await saveChanges({ userId, attributes });
			return userId;
		},
	});
	return { handleSubmit, loading };
}

import { useApolloClient } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { CREATE_CUSTOM_LEAD_SOURCE_MUTATION, LEAD_SOURCES_QUERY } from "./documents";
import type { LeadSource } from "./useLeadSourcesQuery";

export const isSameLabel = (one: string, other: string) =>
	one.toLowerCase() === other.toLowerCase();

/** Creates a custom lead source once, even if answers get lost. */
export function useCustomLeadSourceCreate(
	onSuccess: (leadSource: LeadSource) => void,
	onError: () => void,
) {
	const apollo = useApolloClient();
	const saveOnce = useSaveOnce<string, { id: string; label: string }>({
		async save(label) {
			const answer = await apolloFormSubmitPromise(async () => {
				const { data, error } = await apollo.mutate({
					mutation: CREATE_CUSTOM_LEAD_SOURCE_MUTATION,
					variables: { input: { label } },
				});
				return { data: data && { data: data.customLeadSourceCreate }, error };
			});
			const made = answer.data?.customLeadSource;
			if (!made) throw new Error("The service made no lead source");
			return made;
		},
		async findSaved(label) {
			const { data } = await apollo.query({ query: LEAD_SOURCES_QUERY, fetchPolicy: "no-cache" });
			const savedSource = data?.leadSources.nodes.find((source) =>
				isSameLabel(source.label, label),
			);
			return savedSource?.id ? { id: savedSource.id, label: savedSource.label } : undefined;
		},
		isOtherRecord: (sent, typed) => !isSameLabel(sent, typed),
	});
	const [createCustomLeadSource, loadingCreation] = useOneAtATime(async (label: string) => {
		let made: { id: string; label: string };
		try {
			made = await saveOnce(label);
		} catch {
			return onError();
		}
		const { id, label: name } = made;
		onSuccess({ id, label: name, isCustom: true, __typename: "LeadSource" });
	});
	return { createCustomLeadSource, loadingCreation };
}

import { useApolloClient } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { CREATE_CUSTOM_LEAD_SOURCE_MUTATION, LEAD_SOURCES_QUERY } from "./documents";
import type { LeadSource } from "./useLeadSourcesQuery";

export const isSameLabel = (one: string, other: string) =>
	one.toLowerCase() === other.toLowerCase();

interface CreatedLeadSource {
	id: string;
	label: string;
}

/** Creates a custom lead source once, even if responses get lost. */
export function useCustomLeadSourceCreate(
	onSuccess: (leadSource: LeadSource) => void,
	onError: () => void,
) {
	const apollo = useApolloClient();
	const saveOnce = useSaveOnce<string, CreatedLeadSource>({
		async save(label) {
			const response = await apolloFormSubmitPromise(async () => {
				const { data, error } = await apollo.mutate({
					mutation: CREATE_CUSTOM_LEAD_SOURCE_MUTATION,
					variables: { input: { label } },
				});
				// Other mutations return their result as `data`, as `apolloFormSubmitPromise` expects it.
				return { data: data && { data: data.customLeadSourceCreate }, error };
			});
			const createdSource = response.data?.customLeadSource;
			if (!createdSource) throw new Error("The service made no lead source");
			return createdSource;
		},
		async findSaved(label) {
			const { data } = await apollo.query({ query: LEAD_SOURCES_QUERY, fetchPolicy: "no-cache" });
			const leadSources = data?.leadSources.nodes ?? [];
			const savedSource = leadSources.find((source) => isSameLabel(source.label, label));
			// Standard sources have no id.
			return savedSource?.id ? { id: savedSource.id, label: savedSource.label } : undefined;
		},
		isOtherRecord: (sentLabel, label) => !isSameLabel(sentLabel, label),
	});
	const [createCustomLeadSource, loadingCreation] = useOneAtATime(async (label: string) => {
		let createdSource: CreatedLeadSource;
		try {
			createdSource = await saveOnce(label);
		} catch {
			return onError();
		}
		onSuccess({
			id: createdSource.id,
			label: createdSource.label,
			isCustom: true,
			__typename: "LeadSource",
		});
	});
	return { createCustomLeadSource, loadingCreation };
}

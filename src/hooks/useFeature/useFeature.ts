import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { FeatureQuery, FeatureQueryVariables } from "./useFeature.generated";

export const FEATURE_QUERY: TypedDocumentNode<FeatureQuery, FeatureQueryVariables> = gql`
	query feature($key: String!) {
		feature(key: $key) {
			enabled
			id
		}
	}
`;

/** Whether the business has a feature, by its key: "lead_attribution". No until the service says yes. */
export function useFeature({ feature }: { feature: string }) {
	const { data, loading, error } = useQuery(FEATURE_QUERY, { variables: { key: feature } });
	return { enabled: data?.feature?.enabled ?? false, loading, error };
}

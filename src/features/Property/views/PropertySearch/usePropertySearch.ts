import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { PropertyAddressFragment } from "@/graphql/documents";
import type { PropertiesListDocument, PropertiesListQuery } from "./usePropertySearch.generated";

export const PROPERTIES_LIST_QUERY: PropertiesListDocument = gql`
	query propertiesList($searchTerm: String, $clientId: EncodedId!) {
		properties(searchTerm: $searchTerm, filter: { clientId: $clientId }) @whole {
			nodes {
				...PropertyAddress
				client {
					id
				}
			}
		}
	}
	${PropertyAddressFragment}
`;

export type ListedProperty = PropertiesListQuery["properties"]["nodes"][number];

/** A client's properties. The previous search's results stay until the new ones arrive. */
export function usePropertySearch({
	searchTerm,
	clientId,
}: {
	searchTerm: string;
	clientId: string;
}) {
	const { data, previousData, loading, error, refetch } = useQuery(PROPERTIES_LIST_QUERY, {
		variables: { clientId, searchTerm: searchTerm || undefined },
		fetchPolicy: "cache-and-network",
		skip: !clientId,
	});
	return {
		data: data ?? (loading ? previousData : undefined),
		loading: loading && !data?.properties.nodes.length,
		error,
		refetch,
	};
}

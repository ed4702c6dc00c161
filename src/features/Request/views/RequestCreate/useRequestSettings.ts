import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { FormSection } from "@/graphql/documents";
import type {
	RequestSettingsQuery,
	RequestSettingsQueryVariables,
} from "./useRequestSettings.generated";

/** What the business asks for with a new request: its first form. */
export const REQUEST_SETTINGS_QUERY: TypedDocumentNode<
	RequestSettingsQuery,
	RequestSettingsQueryVariables
> = gql`
	query RequestSettings {
		requestSettings {
			id
			forms(first: 1) {
				nodes {
					id
					name
					sections {
						nodes {
							...FormSection
						}
					}
				}
			}
		}
	}
	${FormSection}
`;

export function useRequestSettings() {
	const { data, error, loading, refetch } = useQuery(REQUEST_SETTINGS_QUERY, {
		fetchPolicy: "cache-and-network",
	});
	return { data, error, loading, refetch };
}

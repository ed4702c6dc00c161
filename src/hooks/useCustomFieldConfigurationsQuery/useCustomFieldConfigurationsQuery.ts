import { gql, type WatchQueryFetchPolicy } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { CustomFieldAppliesTo } from "@/graphql/enums";
import type { CustomFieldConfigurationsDocument } from "./useCustomFieldConfigurationsQuery.generated";

export const CUSTOM_FIELD_CONFIGURATIONS_QUERY: CustomFieldConfigurationsDocument = gql`
	query CustomFieldConfigurations($model: CustomFieldAppliesTo!) {
		customFieldConfigurations(model: $model) {
			nodes {
				__typename
				id
				name
				sortOrder
				readOnly
				archived
				transferedFrom {
					id
				}
				app {
					id
					name
					logoUrl
				}
				... on CustomFieldConfigurationNumeric {
					unit
				}
				... on CustomFieldConfigurationArea {
					unit
				}
				... on CustomFieldConfigurationDropdown {
					dropdownOptions
				}
			}
		}
	}
`;

/** The custom fields that the business has defined for one type of record. */
export function useCustomFieldConfigurationsQuery(
	model: CustomFieldAppliesTo,
	fetchPolicy: WatchQueryFetchPolicy = "cache-and-network",
) {
	const { data, error, loading, refetch } = useQuery(CUSTOM_FIELD_CONFIGURATIONS_QUERY, {
		variables: { model },
		fetchPolicy,
	});
	return { data, error, loading, refetch };
}

import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	CustomLeadSourceCreateMutation,
	CustomLeadSourceCreateMutationVariables,
	LeadSourcesQuery,
} from "./documents.generated";

export const LEAD_SOURCES_QUERY: TypedDocumentNode<LeadSourcesQuery> = gql`
		query leadSources {
			leadSources {
				nodes {
					id
					isCustom
					label
				}
			}
		}
	`;

export const CREATE_CUSTOM_LEAD_SOURCE_MUTATION: TypedDocumentNode<
	CustomLeadSourceCreateMutation,
	CustomLeadSourceCreateMutationVariables
> = gql`
	mutation customLeadSourceCreate($input: CustomLeadSourceInput!) {
		customLeadSourceCreate(input: $input) {
			customLeadSource {
				id
				label
			}
			userErrors {
				message
				path
			}
		}
	}
`;

import { gql } from "@apollo/client";
import type { CustomLeadSourceCreateDocument, LeadSourcesDocument } from "./documents.generated";

export const LEAD_SOURCES_QUERY: LeadSourcesDocument = gql`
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

export const CREATE_CUSTOM_LEAD_SOURCE_MUTATION: CustomLeadSourceCreateDocument = gql`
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

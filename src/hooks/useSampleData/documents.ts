import { gql } from "@apollo/client";
import type {
	CreateClientDocument,
	SampleDataDocument,
	SearchClientsByEmailDocument,
} from "./documents.generated";

export const SAMPLE_DATA_QUERY: SampleDataDocument = gql`
	query SampleData($includeLineItems: Boolean!) {
		products(first: 3) @include(if: $includeLineItems) {
			nodes {
				id
				name
				description
				defaultUnitCost
				category
				taxable
			}
		}
		account {
			id
			phone
			accountOwner {
				id
				name {
					first
					last
				}
				phone {
					raw
					friendly
				}
				email {
					raw
				}
			}
		}
	}
`;

const ClientPrefillDetailsFragment = gql`
	fragment ClientPrefillDetails on Client {
		id
		clientProperties(first: 1) {
			nodes {
				id
			}
		}
	}
`;

export const SEARCH_CLIENTS_BY_EMAIL: SearchClientsByEmailDocument = gql`
	query SearchClientsByEmail($searchTerm: String!) {
		clientEmails(searchTerm: $searchTerm, first: 20) {
			nodes {
				client {
					...ClientPrefillDetails
					emails {
						id
						address
					}
				}
			}
		}
	}
	${ClientPrefillDetailsFragment}
`;

export const CREATE_CLIENT: CreateClientDocument = gql`
		mutation CreateClient($client: ClientCreateInput!) {
			clientCreate(input: $client) {
				client {
					...ClientPrefillDetails
				}
				userErrors {
					message
				}
			}
		}
		${ClientPrefillDetailsFragment}
	`;

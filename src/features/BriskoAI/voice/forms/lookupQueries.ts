import { gql } from "@apollo/client";
import type {
	AllClientsDocument,
	AllTaxRatesDocument,
	ClientPropertiesDocument,
	ClientPropertiesSearchDocument,
	ClientTaxesDocument,
	FetchClientsByNameDocument,
	SearchForClientNamesDocument,
	TeamMembersDocument,
} from "./lookupQueries.generated";

export const TEAM_MEMBERS_QUERY: TeamMembersDocument = gql`
	query TeamMembers {
		users(filter: { status: ACTIVATED }, first: 100) @whole {
			nodes {
				id
				name {
					full
				}
			}
			totalCount
		}
	}
`;

export const ALL_TAX_RATES_QUERY: AllTaxRatesDocument = gql`
	query AllTaxRates {
		taxRates @whole {
			nodes {
				id
				name
				tax
			}
		}
	}
`;

export const ALL_CLIENTS_QUERY: AllClientsDocument = gql`
	query AllClients {
		clients(
			filter: { isArchived: false }
			sort: { key: UPDATED_AT, direction: DESCENDING }
			first: 100
		) {
			nodes {
				id
				name
			}
			pageInfo {
				hasNextPage
				endCursor
			}
			totalCount
		}
	}
`;

/** The fields by which the assistant tells properties apart. */
const NamedPlaceFragment = gql`
	fragment NamedPlace on Property {
		id
		name
		address {
			id
			street
			city
			postalCode
			province
			country
		}
	}
`;

export const CLIENT_PROPERTIES_QUERY: ClientPropertiesDocument = gql`
	query ClientProperties($clientId: EncodedId!) {
		client(id: $clientId) {
			id
			name
			clientProperties(first: 100) {
				nodes {
					...NamedPlace
				}
				pageInfo {
					hasNextPage
					endCursor
				}
				totalCount
			}
		}
	}
	${NamedPlaceFragment}
`;

export const SEARCH_FOR_CLIENT_NAMES_QUERY: SearchForClientNamesDocument = gql`
	query SearchForClientNames($searchTerm: String!) {
		search(searchTerm: $searchTerm, searchTypes: [CLIENT]) {
			nodes {
				... on Client {
					id
					name
				}
			}
		}
	}
`;

export const FETCH_CLIENTS_BY_NAME_QUERY: FetchClientsByNameDocument = gql`
	query FetchClientsByName($clientName: String!) {
		search(searchTerm: $clientName, searchTypes: [CLIENT]) {
			nodes {
				... on Client {
					id
					name
					clientProperties(first: 20) {
						nodes {
							...NamedPlace
						}
						totalCount
					}
				}
			}
		}
	}
	${NamedPlaceFragment}
`;

export const CLIENT_PROPERTIES_SEARCH_QUERY: ClientPropertiesSearchDocument = gql`
	query ClientPropertiesSearch($searchTerm: String, $clientId: EncodedId!) {
		properties(searchTerm: $searchTerm, filter: { clientId: $clientId }, first: 100) {
			nodes {
				...NamedPlace
			}
			pageInfo {
				hasNextPage
				endCursor
			}
			totalCount
		}
	}
	${NamedPlaceFragment}
`;

/** For the tax of a new invoice. */
export const CLIENT_TAXES_QUERY: ClientTaxesDocument = gql`
	query ClientTaxes($clientId: EncodedId!) {
		client(id: $clientId) {
			id
			properties {
				id
				taxRate {
					id
					label
					name
					tax
				}
			}
		}
	}
`;

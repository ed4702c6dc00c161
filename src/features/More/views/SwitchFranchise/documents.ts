import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	AccountDetailsQueryQuery,
	FranchisePlaceQuery,
	UserFranchiseQueryQuery,
} from "./documents.generated";

export const USER_FRANCHISE_QUERY: TypedDocumentNode<UserFranchiseQueryQuery> = gql`
	query UserFranchiseQuery {
		user {
			...UserDetails
		}
	}
	fragment UserDetails on User {
		id
		aliasInformation {
			aliases {
				id
				account {
					id
					name
				}
			}
			hasAlias
			isAlias
		}
	}
`;

/** What distinguishes businesses of the same name. */
export const FRANCHISE_PLACE_QUERY: TypedDocumentNode<FranchisePlaceQuery> = gql`
	query FranchisePlace {
		account {
			id
			name
			companyDetails {
				address
			}
			accountOwner {
				id
				name {
					full
				}
			}
		}
	}
`;

export const ACCOUNT_DETAILS_QUERY: TypedDocumentNode<AccountDetailsQueryQuery> = gql`
	query AccountDetailsQuery {
		account {
			...AccountDetails
		}
	}
	fragment AccountDetails on Account {
		id
		name
	}
`;

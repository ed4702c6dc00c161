import { gql } from "@apollo/client";
import type {
	AccountDetailsQueryDocument,
	FranchisePlaceDocument,
	UserFranchiseQueryDocument,
} from "./documents.generated";

export const USER_FRANCHISE_QUERY: UserFranchiseQueryDocument = gql`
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
export const FRANCHISE_PLACE_QUERY: FranchisePlaceDocument = gql`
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

export const ACCOUNT_DETAILS_QUERY: AccountDetailsQueryDocument = gql`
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

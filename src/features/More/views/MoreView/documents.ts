import { gql, type TypedDocumentNode } from "@apollo/client";
import type { MoreAccountAndUserDetailsQuery } from "./documents.generated";

export const ACCOUNT_AND_USER_DETAILS_QUERY: TypedDocumentNode<MoreAccountAndUserDetailsQuery> = gql`
	query MoreAccountAndUserDetails {
		user {
			...MoreUserDetails
		}
		account {
			...MoreAccountDetails
		}
	}
	fragment MoreUserDetails on User {
		id
		name {
			full
			first
			last
		}
		isAccountAdmin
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
		mobileReferralsEnabled
	}
	fragment MoreAccountDetails on Account {
		id
		name
		companyDetails {
			logoUrl
		}
	}
`;

import { gql } from "@apollo/client";
import type { MoreAccountAndUserDetailsDocument } from "./documents.generated";

export const ACCOUNT_AND_USER_DETAILS_QUERY: MoreAccountAndUserDetailsDocument = gql`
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

import { gql, type TypedDocumentNode } from "@apollo/client";
import type { AccountPlanInfoQuery } from "./plan.generated";

/** The business's subscription plan, which determines its payment fees. */
export const ACCOUNT_PLAN_INFO_QUERY: TypedDocumentNode<AccountPlanInfoQuery> = gql`
	query AccountPlanInfo {
		accountPlanInfo {
			planTier
		}
	}
`;

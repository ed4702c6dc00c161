import { gql, type TypedDocumentNode } from "@apollo/client";
import type { AccountPlanInfoQuery, AccountPlanInfoQueryVariables } from "./plan.generated";

/** What the business has subscribed to, which decides what a payment costs it. */
export const ACCOUNT_PLAN_INFO_QUERY: TypedDocumentNode<
	AccountPlanInfoQuery,
	AccountPlanInfoQueryVariables
> = gql`
	query AccountPlanInfo {
		accountPlanInfo {
			planTier
		}
	}
`;

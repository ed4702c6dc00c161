import { gql } from "@apollo/client";
import type { AccountPlanInfoDocument } from "./plan.generated";

/** The business's subscription plan, which determines its payment fees. */
export const ACCOUNT_PLAN_INFO_QUERY: AccountPlanInfoDocument = gql`
	query AccountPlanInfo {
		accountPlanInfo {
			planTier
		}
	}
`;

import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { ACCOUNT_PLAN_INFO_QUERY } from "@/graphql/documents/plan";
import { countryCodes } from "@/intl/countryCodes";
import { useAccountContext } from "@/providers/Account";
import type {
	BriskoPaymentsFeesDocument,
	BriskoPaymentsFeesQuery,
} from "./useGetLandingScreenData.generated";

export const BRISKO_PAYMENTS_FEES_QUERY: BriskoPaymentsFeesDocument = gql`
	query BriskoPaymentsFees {
		briskoPaymentsFees {
			ach {
				percent
			}
			creditCard {
				centsPerCharge
				percent
			}
		}
		accountPlanInfo {
			mobileCardReaderRate {
				centsPerCharge
				percent
			}
		}
	}
`;

export type Fees = BriskoPaymentsFeesQuery;

/** The introduction to payments depends on the business's country and plan. */
export function useGetLandingScreenData() {
	const { country } = useAccountContext().account;
	const plan = useQuery(ACCOUNT_PLAN_INFO_QUERY, { fetchPolicy: "cache-and-network" });
	const fees = useQuery(BRISKO_PAYMENTS_FEES_QUERY, { fetchPolicy: "cache-and-network" });
	return {
		countryCode: countryCodes().get(country ?? ""),
		planTier: plan.data?.accountPlanInfo?.planTier ?? undefined,
		planTierDataLoading: plan.loading && !plan.data,
		planTierDataError: plan.data ? undefined : plan.error,
		feesData: fees.data,
		feesDataLoading: fees.loading && !fees.data,
		feesDataError: fees.data ? undefined : fees.error,
		retry: () => Promise.all([plan.refetch(), fees.refetch()]),
	};
}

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
	const planQuery = useQuery(ACCOUNT_PLAN_INFO_QUERY, { fetchPolicy: "cache-and-network" });
	const feesQuery = useQuery(BRISKO_PAYMENTS_FEES_QUERY, { fetchPolicy: "cache-and-network" });
	return {
		countryCode: countryCodes().get(country ?? ""),
		planTier: planQuery.data?.accountPlanInfo?.planTier ?? undefined,
		planTierDataLoading: planQuery.loading && !planQuery.data,
		planTierDataError: planQuery.data ? undefined : planQuery.error,
		feesData: feesQuery.data,
		feesDataLoading: feesQuery.loading && !feesQuery.data,
		feesDataError: feesQuery.data ? undefined : feesQuery.error,
		retry: () => Promise.all([planQuery.refetch(), feesQuery.refetch()]),
	};
}

import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type {
	BillingInformationDocument,
	BillingInformationQuery,
} from "./useBillingInfoData.generated";

const BILLING_INFORMATION_QUERY: BillingInformationDocument = gql`
	query BillingInformation {
		billingInformation {
			nextBillingDate
		}
	}
`;

/** What the business pays for Brisko; without `shouldBackground` always fetched from the service. */
export function useBillingInfoData({ shouldBackground }: { shouldBackground: boolean }) {
	const { data, loading } = useQuery(BILLING_INFORMATION_QUERY, {
		fetchPolicy: shouldBackground ? "cache-and-network" : "network-only",
	});
	return { data, loading };
}

export const getMobileBillingInfo = (data: BillingInformationQuery | undefined) => ({
	/** When the paid period ends. */
	paymentDate: data?.billingInformation?.nextBillingDate ?? undefined,
});

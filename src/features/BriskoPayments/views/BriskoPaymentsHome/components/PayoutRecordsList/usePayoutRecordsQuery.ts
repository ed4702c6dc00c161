import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { PayoutRecordsDocument, PayoutRecordsQuery } from "./usePayoutRecordsQuery.generated";

/** All payouts at once, since the service has no pages for them. */
export const PAYOUTS_RECORDS_QUERY: PayoutRecordsDocument = gql`
	query PayoutRecords {
		payoutRecords {
			nodes {
				id
				status
				grossAmount
				arrivalDate
				payoutMethod
			}
		}
	}
`;

export type PayoutRecord = NonNullable<PayoutRecordsQuery["payoutRecords"]>["nodes"][number];

export const usePayoutRecordsQuery = () =>
	useQuery(PAYOUTS_RECORDS_QUERY, { fetchPolicy: "cache-and-network" });

import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type {
	BriskoPaymentsPayoutsAndStatusDocument,
	BriskoPaymentsPayoutsAndStatusQuery,
} from "./useBriskoPaymentsPayoutsAndStatusQuery.generated";

export const BRISKO_PAYMENTS_PAYOUTS_AND_STATUS_QUERY: BriskoPaymentsPayoutsAndStatusDocument = gql`
	query BriskoPaymentsPayoutsAndStatus {
		briskoPaymentsPayouts {
			nextPayoutAmount
			lastPayoutAmount
			processingPayoutAmount
		}
		feature(key: "brisko_payments") {
			id
			enabled
		}
	}
`;

export type Payouts = NonNullable<BriskoPaymentsPayoutsAndStatusQuery["briskoPaymentsPayouts"]>;

/** Amounts are strings such as "125.50"; "0.00" counts as none. */
export const hasAmount = (amount: string | null | undefined): amount is string =>
	Boolean(Number(amount));

/** Past and future payouts, and whether payments are switched on. */
export const useBriskoPaymentsPayoutsAndStatusQuery = () =>
	useQuery(BRISKO_PAYMENTS_PAYOUTS_AND_STATUS_QUERY, { fetchPolicy: "cache-and-network" });

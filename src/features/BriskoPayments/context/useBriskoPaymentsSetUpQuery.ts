import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { BriskoPaymentsSetUpDocument } from "./useBriskoPaymentsSetUpQuery.generated";

export const BRISKO_PAYMENTS_SET_UP_QUERY: BriskoPaymentsSetUpDocument = gql`
	query BriskoPaymentsSetUp {
		briskoPaymentsMobileSignUpProgress {
			bankAccountConnected
			dataConsentAccepted
			acceptedTos
			nextRequiredAction
			hostedOnboardingCompleted
		}
		user {
			id
			phone {
				raw
			}
			contactInfo {
				verifiedPhone
			}
		}
	}
`;

/** The progress of the payments set-up, always from the network. */
export const useBriskoPaymentsSetUpQuery = () =>
	useQuery(BRISKO_PAYMENTS_SET_UP_QUERY, { fetchPolicy: "network-only" });

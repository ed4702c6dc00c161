import { gql, type TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type {
	BriskoPaymentsSetUpQuery,
	BriskoPaymentsSetUpQueryVariables,
} from "./useBriskoPaymentsSetUpQuery.generated";

export const BRISKO_PAYMENTS_SET_UP_QUERY: TypedDocumentNode<
	BriskoPaymentsSetUpQuery,
	BriskoPaymentsSetUpQueryVariables
> = gql`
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

/** How far the set-up of payments has come, always as the service says now. */
export const useBriskoPaymentsSetUpQuery = () =>
	useQuery(BRISKO_PAYMENTS_SET_UP_QUERY, { fetchPolicy: "network-only" });

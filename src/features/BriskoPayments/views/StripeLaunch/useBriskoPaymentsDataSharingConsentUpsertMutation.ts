import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useCallback } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import type {
	BriskoPaymentsDataSharingConsentUpsertDocument,
	BriskoPaymentsDataSharingConsentUpsertMutationVariables,
} from "./useBriskoPaymentsDataSharingConsentUpsertMutation.generated";

export const BRISKO_PAYMENTS_DATA_SHARING_CONSENT_UPSERT: BriskoPaymentsDataSharingConsentUpsertDocument = gql`
	mutation briskoPaymentsDataSharingConsentUpsert(
		$input: BriskoPaymentsDataSharingConsentUpsertInput!
	) {
		data: briskoPaymentsDataSharingConsentUpsert(input: $input) {
			briskoPaymentsDataSharingConsent {
				id
				consentedAt
			}
			userErrors {
				message
				path
			}
		}
	}
`;

/** Stores the consent to share the business's details with the card processor. */
export function useBriskoPaymentsDataSharingConsentUpsertMutation() {
	const [saveConsent] = useMutation(BRISKO_PAYMENTS_DATA_SHARING_CONSENT_UPSERT);
	const briskoPaymentsDataSharingConsentUpsert = useCallback(
		(input: BriskoPaymentsDataSharingConsentUpsertMutationVariables["input"]) =>
			apolloFormSubmitPromise(() => saveConsent({ variables: { input } })),
		[saveConsent],
	);
	return { briskoPaymentsDataSharingConsentUpsert };
}

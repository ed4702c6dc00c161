import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	BriskoPaymentsIosTapToPayConsentMutation,
	BriskoPaymentsIosTapToPayConsentMutationVariables,
	CardReaderConnectionTokenQuery,
	CardReaderConnectionTokenQueryVariables,
	CardReaderLocationMutation,
	CardReaderLocationMutationVariables,
	PaymentCaptureMutation,
	PaymentCaptureMutationVariables,
	TapToPayConfigurationQuery,
	TapToPayConfigurationQueryVariables,
} from "./documents.generated";

export const CARD_READER_CONNECTION_TOKEN_QUERY: TypedDocumentNode<
	CardReaderConnectionTokenQuery,
	CardReaderConnectionTokenQueryVariables
> = gql`
	query CardReaderConnectionToken {
		cardReaderConnectionToken {
			secret
		}
	}
`;

export const CARD_READER_LOCATION_MUTATION: TypedDocumentNode<
	CardReaderLocationMutation,
	CardReaderLocationMutationVariables
> = gql`
	mutation cardReaderLocation {
		cardReaderLocation {
			locationId
			errors {
				message
				path
			}
		}
	}
`;

export const CAPTURE_PAYMENT_INTENT_MUTATION: TypedDocumentNode<
	PaymentCaptureMutation,
	PaymentCaptureMutationVariables
> = gql`
	mutation PaymentCapture($paymentIntentId: ID!) {
		paymentCapture(paymentIntentId: $paymentIntentId) {
			errors {
				message
				path
			}
			success
			paymentRecord {
				id
			}
		}
	}
`;

export const BRISKO_PAYMENTS_IOS_TAP_TO_PAY_CONSENT_MUTATION: TypedDocumentNode<
	BriskoPaymentsIosTapToPayConsentMutation,
	BriskoPaymentsIosTapToPayConsentMutationVariables
> = gql`
	mutation briskoPaymentsIosTapToPayConsent {
		data: briskoPaymentsIosTapToPayConsent {
			tosConsentUpdated
			userErrors {
				message
				path
			}
		}
	}
`;

export const TAP_TO_PAY_CONFIGURATION_QUERY: TypedDocumentNode<
	TapToPayConfigurationQuery,
	TapToPayConfigurationQueryVariables
> = gql`
	query tapToPayConfiguration {
		stripeProviderContext {
			stripeAccountId
		}
		account {
			id
			name
			companyDetails {
				name
			}
		}
	}
`;

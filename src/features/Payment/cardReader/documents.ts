import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	BriskoPaymentsIosTapToPayConsentMutation,
	CardReaderConnectionTokenQuery,
	CardReaderLocationMutation,
	PaymentCaptureMutation,
	PaymentCaptureMutationVariables,
	TapToPayConfigurationQuery,
} from "./documents.generated";

export const CARD_READER_CONNECTION_TOKEN_QUERY: TypedDocumentNode<CardReaderConnectionTokenQuery> = gql`
	query CardReaderConnectionToken {
		cardReaderConnectionToken {
			secret
		}
	}
`;

export const CARD_READER_LOCATION_MUTATION: TypedDocumentNode<CardReaderLocationMutation> = gql`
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

export const BRISKO_PAYMENTS_IOS_TAP_TO_PAY_CONSENT_MUTATION: TypedDocumentNode<BriskoPaymentsIosTapToPayConsentMutation> = gql`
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

export const TAP_TO_PAY_CONFIGURATION_QUERY: TypedDocumentNode<TapToPayConfigurationQuery> = gql`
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

/*
 * Holds the GraphQL operations for card readers, each annotated with its generated document type,
 * from which Apollo infers result and variables. `gql` doesn't compare the text with that type, so
 * a changed selection needs a changed type as well.
 */
import { gql } from "@apollo/client";
import type {
	BriskoPaymentsIosTapToPayConsentDocument,
	CardReaderConnectionTokenDocument,
	CardReaderLocationDocument,
	PaymentCaptureDocument,
	TapToPayConfigurationDocument,
} from "./documents.generated";

export const CARD_READER_CONNECTION_TOKEN_QUERY: CardReaderConnectionTokenDocument = gql`
	query CardReaderConnectionToken {
		cardReaderConnectionToken {
			secret
		}
	}
`;

export const CARD_READER_LOCATION_MUTATION: CardReaderLocationDocument = gql`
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

/**
 * `captureIntent` accepts a second answer only if it has a `paymentRecord`, so that selection also
 * decides whether a repeated capture counts as made.
 */
export const CAPTURE_PAYMENT_INTENT_MUTATION: PaymentCaptureDocument = gql`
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

/**
 * The alias `data` has to stay in step with the generated type, which names the field the same
 * way.
 */
export const BRISKO_PAYMENTS_IOS_TAP_TO_PAY_CONSENT_MUTATION: BriskoPaymentsIosTapToPayConsentDocument = gql`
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

export const TAP_TO_PAY_CONFIGURATION_QUERY: TapToPayConfigurationDocument = gql`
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

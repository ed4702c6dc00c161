import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	CardReaderConnectionTokenQuery,
	CardReaderConnectionTokenQueryVariables,
	CardReaderLocationMutation,
	CardReaderLocationMutationVariables,
	PaymentCaptureMutation,
	PaymentCaptureMutationVariables,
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

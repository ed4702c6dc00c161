/*
 * Loads in one request what the payment overlay needs. The type of the work object is turned into
 * two flags that include either the invoice or the quote, and the result passes through a fallback
 * that keeps earlier data on screen while new data loads. Errors reach the caller only when there
 * is no data at all to show.
 */
import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { PayableWorkObjectTypes } from "../../utils";
import type {
	PaymentOverlayDocument,
	PaymentOverlayQuery,
} from "./usePaymentOverlayQuery.generated";

/** The data needed to take a payment: the balance, the client and the client's payment methods. */
export const PAYMENT_OVERLAY_QUERY: PaymentOverlayDocument = gql`
	query PaymentOverlay(
		$workObjectId: EncodedId!
		$isInvoice: Boolean!
		$isQuote: Boolean!
		$clientId: EncodedId!
	) {
		invoice(id: $workObjectId) @include(if: $isInvoice) {
			id
			invoiceNumber
			subject
			amounts {
				invoiceBalance
			}
		}
		quote(id: $workObjectId) @include(if: $isQuote) {
			id
			quoteNumber
			title
			quoteStatus
			amounts {
				outstandingDepositAmount
			}
		}
		client(id: $clientId) {
			id
			name
			emails {
				id
				address
				primary
			}
			billingAddress {
				street1
				street2
				city
				province
				postalCode
				country
			}
		}
		feature(key: "brisko_payments") {
			id
			enabled
		}
		accountFeatureFlag(name: "payment_reader_available") {
			enabled
		}
		briskoPaymentsDialogSettings {
			stripeKey
		}
		briskoPaymentsManagedAccount {
			acceptedTtpIosTos
		}
		autoSendEmailReceipt: briskoPaymentsSetting(id: AUTO_SEND_EMAIL_RECEIPT) {
			enabled
		}
		paymentMethods(clientId: $clientId) {
			nodes {
				__typename
				... on CreditCardPaymentMethod {
					uuid
					brand
					last4
					expiryMonth
					expiryYear
					expired
					expiringSoon
					fingerprint
					defaultMethod
				}
				... on BankAccountPaymentMethod {
					uuid
					bankName
					last4
					defaultMethod
				}
			}
		}
	}
`;

interface PaymentSubject {
	workObjectId: string;
	workObjectType: PayableWorkObjectTypes;
	clientId: string;
}

/** Refetches at each opening, since another user may have paid. The old data stays visible meanwhile. */
export function usePaymentOverlayQuery({ workObjectId, workObjectType, clientId }: PaymentSubject) {
	// The two flags are opposites, so exactly one of the two objects is requested, and a type
	// other than INVOICE is treated as a quote.
	const isInvoice = workObjectType === PayableWorkObjectTypes.INVOICE;
	const { data, previousData, error, refetch } = useQuery(PAYMENT_OVERLAY_QUERY, {
		fetchPolicy: "no-cache",
		variables: {
			workObjectId,
			isInvoice,
			isQuote: !isInvoice,
			clientId,
		},
	});
	// Apollo empties data when the variables change and keeps the last result in previousData. For
	// a while the returned data can therefore belong to the previous work object or client.
	const latestData = data ?? previousData;
	// A failed refetch doesn't replace usable data with an error screen, so this error stays
	// undefined whenever older data is returned.
	return { data: latestData, error: latestData ? undefined : error, refetch };
}

/**
 * Gives other modules a name for the result, so that they needn't import from the generated file.
 */
export type PaymentOverlayData = PaymentOverlayQuery;

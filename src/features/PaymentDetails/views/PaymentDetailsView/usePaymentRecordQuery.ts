import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import type { PaymentRecordDocument, PaymentRecordQuery } from "./usePaymentRecordQuery.generated";

const AllocationFragment = gql`
	fragment PaymentAllocation on InvoicePaymentRecordAllocation {
		amount
		invoice {
			id
			invoiceNumber
		}
	}
`;

const PAYMENT_RECORD_QUERY: PaymentRecordDocument = gql`
	query PaymentRecord($balanceAdjustmentId: EncodedId!) {
		paymentRecord(id: $balanceAdjustmentId) {
			__typename
			id
			adjustmentType
			amount
			details
			entryDate
			paymentOrigin
			paymentType
			sentAt
			allocations {
				nodes {
					__typename
					...PaymentAllocation
				}
			}
			client {
				id
			}
			invoice {
				id
				invoiceNumber
				properties {
					nodes {
						id
					}
				}
			}
			quote {
				id
				quoteNumber
				property {
					id
				}
			}
			... on BriskoPaymentsCreditCardPaymentRecord {
				tipAmount
				transactionId
				transactionStatus
				devicePlatform
				terminalReaderType
				brand
				expiry
				lastDigits
				nameOnCard
				billingAddress {
					address1
					address2
					city
					state
					zip
				}
				refunds {
					nodes {
						id
						amount
						tipAmount
						entryDate
						allocations {
							nodes {
								__typename
								...PaymentAllocation
							}
						}
					}
				}
			}
			... on BriskoPaymentsACHPaymentRecord {
				tipAmount
				transactionId
				transactionStatus
				devicePlatform
				terminalReaderType
				bankName
				lastDigits
				refunds {
					nodes {
						id
						amount
						tipAmount
						entryDate
						allocations {
							nodes {
								__typename
								...PaymentAllocation
							}
						}
					}
				}
			}
			... on BriskoPaymentsRefundPaymentRecord {
				devicePlatform
				terminalReaderType
			}
			... on CreditCardPaymentRecord {
				ccTransactionNumber
			}
			... on CheckPaymentRecord {
				checkNumber
			}
			... on BankTransferPaymentRecord {
				confirmationNumber
			}
			... on OtherPaymentRecord {
				confirmationNumber
			}
			... on ZellePaymentRecord {
				confirmationNumber
			}
			... on CashAppPaymentRecord {
				confirmationNumber
			}
			... on PaypalPaymentRecord {
				confirmationNumber
			}
			... on VenmoPaymentRecord {
				confirmationNumber
			}
			... on ETransferPaymentRecord {
				confirmationNumber
			}
			... on AchBankPaymentPaymentRecord {
				confirmationNumber
			}
		}
	}
	${AllocationFragment}
`;

/** One type for each kind of payment. */
type PaymentRecordUnion = NonNullable<PaymentRecordQuery["paymentRecord"]>;
type KeysOf<Union> = Union extends unknown ? keyof Union : never;
type ValueOf<Union, Key extends PropertyKey> = Union extends { [K in Key]: infer Value }
	? Value
	: never;
type SharedKey = keyof PaymentRecordUnion;

/** A payment with the fields of all types. Those that only some types have are optional. */
export type PaymentRecord = Pick<PaymentRecordUnion, SharedKey> & {
	[Key in Exclude<KeysOf<PaymentRecordUnion>, SharedKey>]?: ValueOf<PaymentRecordUnion, Key>;
};
export type Refund = NonNullable<PaymentRecord["refunds"]>["nodes"][number];
export type Allocations = PaymentRecord["allocations"];

export function usePaymentRecordQuery(balanceAdjustmentId: string) {
	const { data, error, loading, refetch } = useQuery(PAYMENT_RECORD_QUERY, {
		variables: { balanceAdjustmentId },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	return { data, error, loading, refetch };
}

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type Network =
  | 'ACH'
  | 'US_DOMESTIC_WIRE';

export type SortDirectionEnum =
  | 'ASCENDING'
  | 'DESCENDING';

export type TransactionSortInput = {
  direction: SortDirectionEnum;
  key: TransactionSortKey;
};

export type TransactionSortKey =
  | 'TRANSACTION_STATUS'
  | 'TRANSACTION_STATUS_UPDATED_AT';

export type MoneyManagementTransactionsQueryVariables = Exact<{
  cursor?: string | null | undefined;
  first?: number | null | undefined;
  sort?: Array<TransactionSortInput> | TransactionSortInput | null | undefined;
  active?: boolean | null | undefined;
}>;


export type MoneyManagementTransactionsQuery = { moneyManagementTransactions: { totalCount: number, pageInfo: { hasNextPage: boolean, hasPreviousPage: boolean, endCursor: string | null, startCursor: string | null }, nodes: Array<{ id: string, amount: number | null, statusUpdatedAt: string, status: string, detailedTransactionType: string, detailedTransaction:
        | { __typename: 'DebitReversal', id: string, receivedDebit: { id: string, card: { id: string, last4: string | null } | null, issuingAuthorization: { id: string, merchantName: string | null } | null } | null }
        | { __typename: 'IssuingAuthorization', id: string, merchantName: string | null, card: { id: string, last4: string | null } | null }
        | { __typename: 'OutboundPayment', id: string, amount: number | null, fee: { id: string, type: string } | null }
        | { __typename: 'OutboundTransfer', id: string, bankName: string | null, bankLast4: string | null, isSameDay: boolean | null }
        | { __typename: 'ReceivedCredit', id: string, contactName: string | null, network: Network | null, sourceType: string | null }
        | { __typename: 'ReceivedDebit', id: string, card: { id: string, last4: string | null } | null, issuingAuthorization: { id: string, merchantName: string | null, isCashWithdrawal: boolean | null } | null }
       | null }> } };

export type MoneyTransactionsListFragment = { id: string, amount: number | null, statusUpdatedAt: string, status: string, detailedTransactionType: string, detailedTransaction:
    | { __typename: 'DebitReversal', id: string, receivedDebit: { id: string, card: { id: string, last4: string | null } | null, issuingAuthorization: { id: string, merchantName: string | null } | null } | null }
    | { __typename: 'IssuingAuthorization', id: string, merchantName: string | null, card: { id: string, last4: string | null } | null }
    | { __typename: 'OutboundPayment', id: string, amount: number | null, fee: { id: string, type: string } | null }
    | { __typename: 'OutboundTransfer', id: string, bankName: string | null, bankLast4: string | null, isSameDay: boolean | null }
    | { __typename: 'ReceivedCredit', id: string, contactName: string | null, network: Network | null, sourceType: string | null }
    | { __typename: 'ReceivedDebit', id: string, card: { id: string, last4: string | null } | null, issuingAuthorization: { id: string, merchantName: string | null, isCashWithdrawal: boolean | null } | null }
   | null };

export type ReceivedCreditFragment = { id: string, contactName: string | null, network: Network | null, sourceType: string | null };

export type OutboundTransferFragment = { id: string, bankName: string | null, bankLast4: string | null, isSameDay: boolean | null };

export type IssuingAuthorizationFragment = { id: string, merchantName: string | null, card: { id: string, last4: string | null } | null };

export type ReceivedDebitFragment = { id: string, card: { id: string, last4: string | null } | null, issuingAuthorization: { id: string, merchantName: string | null, isCashWithdrawal: boolean | null } | null };

export type DebitReversalFragment = { id: string, receivedDebit: { id: string, card: { id: string, last4: string | null } | null, issuingAuthorization: { id: string, merchantName: string | null } | null } | null };

export type OutboundPaymentFragment = { id: string, amount: number | null, fee: { id: string, type: string } | null };

export type MoneyManagementTransactionsDocument = TypedDocumentNode<MoneyManagementTransactionsQuery, MoneyManagementTransactionsQueryVariables>;
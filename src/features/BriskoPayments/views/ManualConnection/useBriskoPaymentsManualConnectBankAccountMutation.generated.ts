/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsManualConnectBankAccountInput = {
  bankToken: string;
};

export type BriskoPaymentsManualConnectBankAccountMutationVariables = Exact<{
  input: BriskoPaymentsManualConnectBankAccountInput;
}>;


export type BriskoPaymentsManualConnectBankAccountMutation = { briskoPaymentsManualConnectBankAccount: { bankLast4: string | null, bankName: string | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type BriskoPaymentsManualConnectBankAccountDocument = TypedDocumentNode<BriskoPaymentsManualConnectBankAccountMutation, BriskoPaymentsManualConnectBankAccountMutationVariables>;
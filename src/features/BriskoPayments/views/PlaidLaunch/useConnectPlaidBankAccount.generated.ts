/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ConnectPlaidBankAccountMutationVariables = Exact<{
  publicToken: string;
  plaidAccountId: string;
}>;


export type ConnectPlaidBankAccountMutation = { connectPlaidBankAccount: { success: boolean | null, bankMetadata: { bankName: string | null, last4: string | null, payoutScheduleInDays: number | null } | null, errors: Array<{ message: string }> } | null };

export type ConnectPlaidBankAccountDocument = TypedDocumentNode<ConnectPlaidBankAccountMutation, ConnectPlaidBankAccountMutationVariables>;
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type UpdateBriskoPaymentsManagedAccountCachedDataMutationVariables = Exact<{ [key: string]: never; }>;


export type UpdateBriskoPaymentsManagedAccountCachedDataMutation = { data: { managedAccount: { id: string, capabilities: unknown, informationDueLater: Array<string> | null, informationDueNow: Array<string> | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type UpdateBriskoPaymentsManagedAccountCachedDataDocument = TypedDocumentNode<UpdateBriskoPaymentsManagedAccountCachedDataMutation, UpdateBriskoPaymentsManagedAccountCachedDataMutationVariables>;
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AccountUpdateInput = {
  businessNameOnCard?: string | null | undefined;
};

export type MoneyManagementAccountUpdateMutationVariables = Exact<{
  input: AccountUpdateInput;
}>;


export type MoneyManagementAccountUpdateMutation = { data: { account: { id: string, businessNameOnCard: string | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type MoneyManagementAccountUpdateDocument = TypedDocumentNode<MoneyManagementAccountUpdateMutation, MoneyManagementAccountUpdateMutationVariables>;
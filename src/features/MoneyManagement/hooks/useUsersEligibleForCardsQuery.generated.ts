/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type MoneyManagementUsersEligibleForCardsQueryVariables = Exact<{ [key: string]: never; }>;


export type MoneyManagementUsersEligibleForCardsQuery = { moneyManagementUsersEligibleForCards: { nodes: Array<{ id: string, name: { full: string }, phone: { raw: string } | null }> } };

export type MoneyManagementUsersEligibleForCardsDocument = TypedDocumentNode<MoneyManagementUsersEligibleForCardsQuery, MoneyManagementUsersEligibleForCardsQueryVariables>;
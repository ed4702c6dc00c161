/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type MoneyManagementAccountQueryVariables = Exact<{ [key: string]: never; }>;


export type MoneyManagementAccountQuery = { moneyManagementAccount: { id: string, accountNumber: string | null, routingNumber: string | null, businessNameOnCard: string | null } | null };

export type MoneyManagementAccountDocument = TypedDocumentNode<MoneyManagementAccountQuery, MoneyManagementAccountQueryVariables>;
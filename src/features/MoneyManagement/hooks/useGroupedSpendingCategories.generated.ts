/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type MoneyManagementAccountGroupedSpendingCategoriesQueryVariables = Exact<{ [key: string]: never; }>;


export type MoneyManagementAccountGroupedSpendingCategoriesQuery = { moneyManagementAccount: { id: string, spendingCategoriesByMostFrequent: { mostFrequent: Array<{ description: string, key: string, title: string, merchantCategories: Array<{ key: string, label: string }> }>, other: Array<{ description: string, key: string, title: string, merchantCategories: Array<{ key: string, label: string }> }> } | null } | null };

export type MoneyManagementAccountGroupedSpendingCategoriesDocument = TypedDocumentNode<MoneyManagementAccountGroupedSpendingCategoriesQuery, MoneyManagementAccountGroupedSpendingCategoriesQueryVariables>;
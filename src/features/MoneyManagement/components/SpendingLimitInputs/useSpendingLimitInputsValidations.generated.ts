/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CardMaxSpendingLimitQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * The account and its list can each be null, so readers must allow for both; an entry's amount
 * can't be.
 */
export type CardMaxSpendingLimitQuery = { moneyManagementAccount: { id: string, cardMaxSpendingLimit: Array<{ interval: string, amount: number }> | null } | null };

/**
 * Carries the result type into `useQuery`, so `data` needs no cast.
 */
export type CardMaxSpendingLimitDocument = TypedDocumentNode<CardMaxSpendingLimitQuery, CardMaxSpendingLimitQueryVariables>;

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type SplitValueSaveInput = {
  splitValue: boolean;
};

export type OnboardingStatusQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Each of the three top-level fields can be null, and so can the lists inside them. `capabilities`
 * is untyped, so `getOnboardingStatus` has to cast it before looking up names.
 */
export type OnboardingStatusQuery = { briskoPaymentsManagedAccount: { id: string, capabilities: unknown, informationDueLater: Array<string> | null, informationDueNow: Array<string> | null } | null, moneyManagementAccount: { id: string, activeFeatures: Array<string> | null } | null, moneyManagementCardHolders: { nodes: Array<{ id: string, user: { id: string } | null, cards: { nodes: Array<{ id: string }> } | null }> } | null };

export type MoneyManagementSplitValueSaveMutationVariables = Exact<{
  input: SplitValueSaveInput;
}>;


/**
 * `data` is the mutation's alias for its payload. Refusals arrive in `userErrors` within a normal
 * response, so a request that succeeds may still have saved nothing.
 */
export type MoneyManagementSplitValueSaveMutation = { data: { userErrors: Array<{ message: string, path: Array<string> }> } };

/**
 * Joins result and variables, so `client.query` returns typed data.
 */
export type OnboardingStatusDocument = TypedDocumentNode<OnboardingStatusQuery, OnboardingStatusQueryVariables>;
export type MoneyManagementSplitValueSaveDocument = TypedDocumentNode<MoneyManagementSplitValueSaveMutation, MoneyManagementSplitValueSaveMutationVariables>;

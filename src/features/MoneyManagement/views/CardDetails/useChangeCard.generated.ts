/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CardSpendingLimitInput = {
  amount: number;
  interval: string;
};

/**
 * The statuses a card can have in the API. PROCESSING, which the views find in CardState, isn't
 * one of them.
 */
export type CardStatus =
  | 'ACTIVE'
  | 'CANCELED'
  | 'FROZEN'
  | 'INACTIVE'
  | 'LOCKED'
  | 'SENT';

/**
 * Fields left out or null aren't treated as changes when useChangeCard.ts checks whether an update
 * has arrived.
 */
export type CardUpdateInput = {
  /**
   * The complete list of blocked keys rather than a difference, so a key left out is unblocked.
   */
  blockedSpendingCategories?: Array<string> | null | undefined;
  cardId: string;
  dailyAtmLimit?: number | null | undefined;
  /**
   * A list by type, but the check after a lost response compares the first entry alone.
   */
  spendingLimits?: Array<CardSpendingLimitInput> | null | undefined;
};

export type UpdateCardStatusInput = {
  cardId: string;
  status: CardStatus;
};

export type MoneyManagementCardUpdateMutationVariables = Exact<{
  input: CardUpdateInput;
}>;


/**
 * The mutation's field is aliased to data; card may be null, and userErrors sits beside it in the
 * same response.
 */
export type MoneyManagementCardUpdateMutation = { data: { card: { id: string, dailyAtmLimitAmount: number | null, spendingLimits: Array<{ amount: number, interval: string }> | null, blockedSpendCategories: Array<{ key: string }> | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type MoneyManagementUpdateCardStatusMutationVariables = Exact<{
  input: UpdateCardStatusInput;
}>;


/**
 * With id and status in the response, Apollo's cache can update the stored card without a refetch.
 */
export type MoneyManagementUpdateCardStatusMutation = { data: { card: { id: string, status: CardStatus | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

/**
 * Ties result and variables together, so that useMutation infers both from the document.
 */
export type MoneyManagementCardUpdateDocument = TypedDocumentNode<MoneyManagementCardUpdateMutation, MoneyManagementCardUpdateMutationVariables>;
export type MoneyManagementUpdateCardStatusDocument = TypedDocumentNode<MoneyManagementUpdateCardStatusMutation, MoneyManagementUpdateCardStatusMutationVariables>;

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CardActivationInput = {
  /** The PIN, encrypted with the key of `GET /card_pin_key`. */
  encryptedPin: string;
  last4: string;
};

export type CardStatus =
  | 'ACTIVE'
  | 'CANCELED'
  | 'FROZEN'
  | 'INACTIVE'
  | 'LOCKED'
  | 'SENT';

export type MoneyManagementCardHolderSentCardsQueryVariables = Exact<{
  status?: CardStatus | null | undefined;
}>;


export type MoneyManagementCardHolderSentCardsQuery = { moneyManagementCardHolderCards: { nodes: Array<{ id: string, last4: string | null, status: CardStatus | null }> } };

export type MoneyManagementCardActivateMutationVariables = Exact<{
  input: CardActivationInput;
}>;


export type MoneyManagementCardActivateMutation = { data: { card: { id: string, status: CardStatus | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type MoneyManagementCardHolderSentCardsDocument = TypedDocumentNode<MoneyManagementCardHolderSentCardsQuery, MoneyManagementCardHolderSentCardsQueryVariables>;
export type MoneyManagementCardActivateDocument = TypedDocumentNode<MoneyManagementCardActivateMutation, MoneyManagementCardActivateMutationVariables>;
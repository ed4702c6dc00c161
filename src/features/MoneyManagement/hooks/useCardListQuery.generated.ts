/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CardHolderStatus =
  | 'ACTIVE'
  | 'INACTIVE';

export type CardStatus =
  | 'ACTIVE'
  | 'CANCELED'
  | 'FROZEN'
  | 'INACTIVE'
  | 'LOCKED'
  | 'SENT';

export type CardListQueryVariables = Exact<{ [key: string]: never; }>;


export type CardListQuery = { moneyManagementCardHolders: { nodes: Array<{ id: string, name: string | null, email: string | null, status: CardHolderStatus | null, user: { id: string } | null, cards: { nodes: Array<{ id: string, cardType: string | null, last4: string | null, issuedDate: string | null, status: CardStatus | null, shippingStatus: string | null, spendingLimits: Array<{ amount: number, interval: string }> | null }> } | null }> } | null };

export type CardHoldersListFragment = { id: string, name: string | null, email: string | null, status: CardHolderStatus | null, user: { id: string } | null, cards: { nodes: Array<{ id: string, cardType: string | null, last4: string | null, issuedDate: string | null, status: CardStatus | null, shippingStatus: string | null, spendingLimits: Array<{ amount: number, interval: string }> | null }> } | null };

export type CardListFragment = { id: string, cardType: string | null, last4: string | null, issuedDate: string | null, status: CardStatus | null, shippingStatus: string | null, spendingLimits: Array<{ amount: number, interval: string }> | null };

export type CardListDocument = TypedDocumentNode<CardListQuery, CardListQueryVariables>;
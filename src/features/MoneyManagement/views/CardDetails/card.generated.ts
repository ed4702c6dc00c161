/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CardStatus =
  | 'ACTIVE'
  | 'CANCELED'
  | 'FROZEN'
  | 'INACTIVE'
  | 'LOCKED'
  | 'SENT';

export type MoneyManagementCardQueryVariables = Exact<{
  id: string;
}>;


export type MoneyManagementCardQuery = { moneyManagementCard: { id: string, last4: string | null, status: CardStatus | null, shippingStatus: string | null, expMonth: number | null, expYear: number | null, eta: string | null, cancellationDate: string | null, dailyAtmLimitAmount: number | null, shippingAddress: { address1: string | null, address2: string | null, city: string | null, country: string | null, zip: string | null, state: string | null } | null, cardHolder: { id: string, name: string | null, user: { id: string } | null, billingAddress: { address1: string | null, address2: string | null, city: string | null, state: string | null, country: string | null, zip: string | null } | null } | null, spendingLimits: Array<{ amount: number, interval: string }> | null, blockedSpendCategories: Array<{ key: string }> | null } | null };

export type KnownCardFragment = { id: string, last4: string | null, status: CardStatus | null, shippingStatus: string | null };

export type MoneyManagementCardDocument = TypedDocumentNode<MoneyManagementCardQuery, MoneyManagementCardQueryVariables>;
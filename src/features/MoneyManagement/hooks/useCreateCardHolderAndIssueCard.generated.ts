/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CardBillingAddressInput = {
  city?: string | null | undefined;
  country?: string | null | undefined;
  postalCode?: string | null | undefined;
  province?: string | null | undefined;
  street?: string | null | undefined;
};

export type CardShippingAddressInput = {
  city: string;
  country: string;
  postalCode: string;
  province: string;
  street1: string;
  street2?: string | null | undefined;
};

export type CardSpendingLimitInput = {
  amount: number;
  interval: string;
};

/** The form for an account's first card only sends the first four fields. */
export type CreateCardHolderAndIssueCardInput = {
  billingAddress?: CardBillingAddressInput | null | undefined;
  blockedSpendingCategories?: Array<string> | null | undefined;
  dailyAtmLimit?: number | null | undefined;
  dateOfBirth?: string | null | undefined;
  legalFirstName: string;
  legalLastName: string;
  nameOnCard?: string | null | undefined;
  /** Contains only digits. */
  phoneNumber?: string | null | undefined;
  shippingAddress: CardShippingAddressInput;
  spendingLimits?: Array<CardSpendingLimitInput> | null | undefined;
  userId?: string | null | undefined;
};

export type MoneyManagementCreateCardHolderAndIssueCardMutationVariables = Exact<{
  input: CreateCardHolderAndIssueCardInput;
}>;


export type MoneyManagementCreateCardHolderAndIssueCardMutation = { data: { userErrors: Array<{ message: string, path: Array<string> }> } };

export type MoneyManagementCreateCardHolderAndIssueCardDocument = TypedDocumentNode<MoneyManagementCreateCardHolderAndIssueCardMutation, MoneyManagementCreateCardHolderAndIssueCardMutationVariables>;
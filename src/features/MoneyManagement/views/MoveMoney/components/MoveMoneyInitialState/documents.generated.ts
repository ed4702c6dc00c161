/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type SavePaymentMethodInput = {
  stripePaymentMethodId: string;
};

export type MoneyManagementPaymentMethodsQueryVariables = Exact<{ [key: string]: never; }>;


export type MoneyManagementPaymentMethodsQuery = { moneyManagementPaymentMethods: { nodes: Array<{ accountType: string, bankName: string, id: string, last4: string, stripePaymentMethodId: string }> } | null };

export type MoneyManagementCreateStripeSetupIntentMutationVariables = Exact<{ [key: string]: never; }>;


export type MoneyManagementCreateStripeSetupIntentMutation = { data: { clientSecret: string | null, email: string | null, accountHolderName: string | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type MoneyManagementSavePaymentMethodMutationVariables = Exact<{
  input: SavePaymentMethodInput;
}>;


export type MoneyManagementSavePaymentMethodMutation = { data: { paymentMethod: { accountType: string, bankName: string, id: string, last4: string, stripePaymentMethodId: string } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type MoneyManagementPaymentMethodsDocument = TypedDocumentNode<MoneyManagementPaymentMethodsQuery, MoneyManagementPaymentMethodsQueryVariables>;
export type MoneyManagementCreateStripeSetupIntentDocument = TypedDocumentNode<MoneyManagementCreateStripeSetupIntentMutation, MoneyManagementCreateStripeSetupIntentMutationVariables>;
export type MoneyManagementSavePaymentMethodDocument = TypedDocumentNode<MoneyManagementSavePaymentMethodMutation, MoneyManagementSavePaymentMethodMutationVariables>;
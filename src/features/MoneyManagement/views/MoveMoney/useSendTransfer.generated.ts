/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type InitiateOutboundTransferInput = {
  amount: number;
  description?: string | null | undefined;
  destinationStripePaymentMethodId: string;
  sameDayAch: boolean;
};

export type MoneyManagementInitiateOutboundTransferMutationVariables = Exact<{
  input: InitiateOutboundTransferInput;
}>;


export type MoneyManagementInitiateOutboundTransferMutation = { data: { outboundTransfer: { expectedArrivalDate: string | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type MoneyManagementInitiateOutboundTransferDocument = TypedDocumentNode<MoneyManagementInitiateOutboundTransferMutation, MoneyManagementInitiateOutboundTransferMutationVariables>;
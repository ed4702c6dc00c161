/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ReceiveAttributionInput = {
  advertisingId?: string | null | undefined;
  name: string;
  trackingPermission?: string | null | undefined;
};

export type ReceiveAttributionMutationVariables = Exact<{
  input: ReceiveAttributionInput;
}>;


export type ReceiveAttributionMutation = { receiveAttribution: { account: { id: string } | null, userErrors: Array<{ message: string }> } | null };

export type ReceiveAttributionDocument = TypedDocumentNode<ReceiveAttributionMutation, ReceiveAttributionMutationVariables>;
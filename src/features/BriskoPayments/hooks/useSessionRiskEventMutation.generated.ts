/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type SessionRiskEventInput = {
  eventName: SessionRiskEventName;
};

export type SessionRiskEventName =
  | 'BRISKO_PAYMENTS_ONBOARDED'
  | 'LOGOUT';

export type SessionRiskEventMutationVariables = Exact<{
  input: SessionRiskEventInput;
}>;


export type SessionRiskEventMutation = { data: { userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type SessionRiskEventDocument = TypedDocumentNode<SessionRiskEventMutation, SessionRiskEventMutationVariables>;
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AcceptInvitationInput = {
  acceptedVia?: AcceptedVia | null | undefined;
  invitationCode: string;
  name?: string | null | undefined;
  password: string;
};

export type AcceptedVia =
  | 'EMAIL'
  | 'SMS';

export type InvitedUserQueryVariables = Exact<{
  invitationCode: string;
}>;


export type InvitedUserQuery = { invitedUser: { id: string, accepted: boolean, companyName: string | null, email: string | null, name: string | null } | null };

export type AcceptInvitationMutationVariables = Exact<{
  input: AcceptInvitationInput;
}>;


export type AcceptInvitationMutation = { data: { userId: string | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type InvitedUserDocument = TypedDocumentNode<InvitedUserQuery, InvitedUserQueryVariables>;
export type AcceptInvitationDocument = TypedDocumentNode<AcceptInvitationMutation, AcceptInvitationMutationVariables>;
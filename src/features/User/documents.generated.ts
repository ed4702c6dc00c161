/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type PushNotificationSettingsAttributes = {
  activeTimer: boolean;
  clientApprovedQuote: boolean;
  clientMessage: boolean;
  clientViewedQuote: boolean;
  newOnlineBookingSubmission: boolean;
  newRequest: boolean;
  scheduleChange: boolean;
  workSummary: boolean;
};

export type UserContactInfoAttributes = {
  email?: string | null | undefined;
  phone?: string | null | undefined;
};

export type UserUpdateAttributes = {
  contactInfo?: UserContactInfoAttributes | null | undefined;
  fullName?: string | null | undefined;
  pushNotificationSettings?: PushNotificationSettingsAttributes | null | undefined;
};

export type UserCreateMutationVariables = Exact<{
  attributes: UserUpdateAttributes;
}>;


export type UserCreateMutation = { data: { user: { id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type SavedUsersQueryVariables = Exact<{ [key: string]: never; }>;


export type SavedUsersQuery = { users: { nodes: Array<{ id: string, createdAt: string, name: { full: string }, email: { raw: string } | null, phone: { raw: string } | null }> } };

export type UserEditMutationVariables = Exact<{
  userId: string;
  attributes: UserUpdateAttributes;
}>;


export type UserEditMutation = { data: { user: { id: string, name: { first: string | null, full: string, last: string | null }, email: { raw: string } | null, phone: { raw: string, friendly: string | null } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type SendPasswordResetMutationVariables = Exact<{
  id: string;
}>;


export type SendPasswordResetMutation = { data: { user: { id: string } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type UserCreateDocument = TypedDocumentNode<UserCreateMutation, UserCreateMutationVariables>;
export type SavedUsersDocument = TypedDocumentNode<SavedUsersQuery, SavedUsersQueryVariables>;
export type UserEditDocument = TypedDocumentNode<UserEditMutation, UserEditMutationVariables>;
export type SendPasswordResetDocument = TypedDocumentNode<SendPasswordResetMutation, SendPasswordResetMutationVariables>;
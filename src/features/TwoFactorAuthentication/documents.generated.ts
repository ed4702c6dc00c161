/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type UserPermissionPreset =
  | 'ADMIN'
  | 'CUSTOM'
  | 'DISPATCHER'
  | 'LIMITED_WORKER'
  | 'MANAGER'
  | 'STANDARD_WORKER';

export type UserProfileQueryVariables = Exact<{
  userId?: string | null | undefined;
}>;


export type UserProfileQuery = { user: { id: string, isAccountOwner: boolean, name: { full: string }, twoFactorDetails: { temporaryPhone: string | null } | null, phone: { raw: string } | null, email: { raw: string } | null, contactInfo: { verifiedPhone: string | null } | null } | null };

export type UserPermissionPresetQueryVariables = Exact<{
  userId: string;
}>;


export type UserPermissionPresetQuery = { userPermissionPreset: UserPermissionPreset | null };

export type SendVerificationCodeMutationVariables = Exact<{ [key: string]: never; }>;


export type SendVerificationCodeMutation = { data: { userErrors: Array<{ message: string, path: Array<string>, code: string | null }> } | null };

export type SetTemporaryTwoFactorPhoneMutationVariables = Exact<{
  phone: string;
}>;


export type SetTemporaryTwoFactorPhoneMutation = { setTemporaryTwoFactorPhone: { userErrors: Array<{ message: string }> } | null };

export type EnableTwoFactorAuthenticationMutationVariables = Exact<{ [key: string]: never; }>;


export type EnableTwoFactorAuthenticationMutation = { enableTwoFactorAuthentication: { userErrors: Array<{ message: string }> } | null };

export type UserProfileDocument = TypedDocumentNode<UserProfileQuery, UserProfileQueryVariables>;
export type UserPermissionPresetDocument = TypedDocumentNode<UserPermissionPresetQuery, UserPermissionPresetQueryVariables>;
export type SendVerificationCodeDocument = TypedDocumentNode<SendVerificationCodeMutation, SendVerificationCodeMutationVariables>;
export type SetTemporaryTwoFactorPhoneDocument = TypedDocumentNode<SetTemporaryTwoFactorPhoneMutation, SetTemporaryTwoFactorPhoneMutationVariables>;
export type EnableTwoFactorAuthenticationDocument = TypedDocumentNode<EnableTwoFactorAuthenticationMutation, EnableTwoFactorAuthenticationMutationVariables>;
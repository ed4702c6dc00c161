/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type UserQueryVariables = Exact<{ [key: string]: never; }>;


export type UserQuery = { user: { id: string, uuid: string, isAccountOwner: boolean, isAccountAdmin: boolean, createdAt: string, account: { id: string }, name: { first: string | null, full: string, last: string | null }, email: { raw: string, isValid: boolean | null, confirmation: { isConfirmed: boolean, emailConfirmationSentAt: string | null } | null } | null, permissions: { nodes: Array<{ create: boolean, delete: boolean, full: boolean, limitedRead: boolean, id: string, list: boolean, manage: boolean, name: string, read: boolean, write: boolean }> } } | null };

export type UserInfoGqlFragment = { id: string, uuid: string, isAccountOwner: boolean, isAccountAdmin: boolean, createdAt: string, account: { id: string }, name: { first: string | null, full: string, last: string | null }, email: { raw: string, isValid: boolean | null, confirmation: { isConfirmed: boolean, emailConfirmationSentAt: string | null } | null } | null, permissions: { nodes: Array<{ create: boolean, delete: boolean, full: boolean, limitedRead: boolean, id: string, list: boolean, manage: boolean, name: string, read: boolean, write: boolean }> } };

export type UserDocument = TypedDocumentNode<UserQuery, UserQueryVariables>;
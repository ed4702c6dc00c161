/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type UnreadConversationsQueryQueryVariables = Exact<{ [key: string]: never; }>;


export type UnreadConversationsQueryQuery = { unreadConversations: { totalCount: number } };

export type UpdateUnreadConversationsSubscriptionVariables = Exact<{ [key: string]: never; }>;


export type UpdateUnreadConversationsSubscription = { unreadConversations: { totalCount: number } | null };

export type UnreadConversationsQueryDocument = TypedDocumentNode<UnreadConversationsQueryQuery, UnreadConversationsQueryQueryVariables>;
export type UpdateUnreadConversationsDocument = TypedDocumentNode<UpdateUnreadConversationsSubscription, UpdateUnreadConversationsSubscriptionVariables>;
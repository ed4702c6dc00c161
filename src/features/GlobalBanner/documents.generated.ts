/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type GlobalMessageTypeEnum =
  | 'ERROR'
  | 'NOTICE'
  | 'WARNING';

export type GlobalMessageFragmentFragment = { dismissable: boolean, id: string, message: string, type: GlobalMessageTypeEnum, action: { deepLink: string | null, label: string | null, external: boolean | null } | null, postMessageLink: { message: string | null, url: string | null, urlLabel: string | null } | null };

export type AttentionGlobalMessagesQueryVariables = Exact<{ [key: string]: never; }>;


export type AttentionGlobalMessagesQuery = { attention: { globalMessages: { nodes: Array<{ dismissable: boolean, id: string, message: string, type: GlobalMessageTypeEnum, action: { deepLink: string | null, label: string | null, external: boolean | null } | null, postMessageLink: { message: string | null, url: string | null, urlLabel: string | null } | null }> } } };

export type GlobalMessagesDismissMutationVariables = Exact<{
  id: string;
}>;


export type GlobalMessagesDismissMutation = { globalMessageDismiss: { errors: Array<{ message: string, path: Array<string> }>, messages: { nodes: Array<{ dismissable: boolean, id: string, message: string, type: GlobalMessageTypeEnum, action: { deepLink: string | null, label: string | null, external: boolean | null } | null, postMessageLink: { message: string | null, url: string | null, urlLabel: string | null } | null }> } | null } | null };

export type AttentionGlobalMessagesDocument = TypedDocumentNode<AttentionGlobalMessagesQuery, AttentionGlobalMessagesQueryVariables>;
export type GlobalMessagesDismissDocument = TypedDocumentNode<GlobalMessagesDismissMutation, GlobalMessagesDismissMutationVariables>;
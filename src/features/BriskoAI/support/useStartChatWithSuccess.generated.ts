/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AiAssistantContextHandOffInput = {
  intercomConversationId: string;
};

export type IntercomConversationCreateInput = {
  conversationRouting?: IntercomConversationRoute | null | undefined;
  uniqueIdentifier: string;
  userInitiatedMessage: string;
};

export type IntercomConversationRoute =
  | 'SUCCESS'
  | 'SUPPORT';

export type IntercomConversationCreateMutationVariables = Exact<{
  input: IntercomConversationCreateInput;
}>;


export type IntercomConversationCreateMutation = { intercomConversationCreate: { conversationId: string | null } | null };

export type AiAssistantContextHandOffMutationVariables = Exact<{
  input: AiAssistantContextHandOffInput;
  requestId: string;
}>;


export type AiAssistantContextHandOffMutation = { aiAssistantContextHandOff: { userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type IntercomConversationCreateDocument = TypedDocumentNode<IntercomConversationCreateMutation, IntercomConversationCreateMutationVariables>;
export type AiAssistantContextHandOffDocument = TypedDocumentNode<AiAssistantContextHandOffMutation, AiAssistantContextHandOffMutationVariables>;
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/** Contains exactly one of these fields. */
export type AiAssistantClientConversationContentInput = {
  assistantMessage?: AiAssistantClientConversationTextInput | null | undefined;
  error?: AiAssistantClientConversationErrorInput | null | undefined;
  /** Marks the beginning of a spoken conversation. */
  initMessage?: boolean | null | undefined;
  toolCall?: AiAssistantClientConversationToolCallInput | null | undefined;
  toolResult?: AiAssistantClientConversationToolResultInput | null | undefined;
  userMessage?: AiAssistantClientConversationTextInput | null | undefined;
};

export type AiAssistantClientConversationErrorInput = {
  message: string;
};

export type AiAssistantClientConversationItemInput = {
  clientCreatedAt: string;
  content: AiAssistantClientConversationContentInput;
};

export type AiAssistantClientConversationStoreInput = {
  appVersion: string;
  conversationId: string;
  items: Array<AiAssistantClientConversationItemInput>;
  /** The id of the session with the voice service. */
  modalitySessionId: string;
  platform: string;
};

export type AiAssistantClientConversationTextInput = {
  content: string;
};

export type AiAssistantClientConversationToolCallInput = {
  /** In JSON. */
  arguments: string;
  callId: string;
  name: string;
};

export type AiAssistantClientConversationToolResultInput = {
  callId: string;
  output: string;
};

export type AiAssistantClientConversationStoreMutationVariables = Exact<{
  input: AiAssistantClientConversationStoreInput;
}>;


export type AiAssistantClientConversationStoreMutation = { aiAssistantClientConversationStore: { userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type AiAssistantClientConversationStoreDocument = TypedDocumentNode<AiAssistantClientConversationStoreMutation, AiAssistantClientConversationStoreMutationVariables>;
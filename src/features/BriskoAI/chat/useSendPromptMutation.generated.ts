/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AiAssistantPromptInput = {
  origin?: AiAssistantPromptOriginInput | null | undefined;
  prompt: string;
  supportEscalationPrompt?: string | null | undefined;
};

export type AiAssistantPromptOriginInput = {
  interaction: Interaction;
  /** The widget from which the question was asked. */
  type?: string | null | undefined;
};

export type Interaction =
  | 'CHATBOT'
  | 'INSIGHT_WIDGET';

export type AiAssistantSendPromptMutationVariables = Exact<{
  conversationId: string;
  requestId: string;
  input: AiAssistantPromptInput;
}>;


export type AiAssistantSendPromptMutation = { aiAssistantPrompt: { userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type AiAssistantSendPromptDocument = TypedDocumentNode<AiAssistantSendPromptMutation, AiAssistantSendPromptMutationVariables>;
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AiAssistantFeedbackCreateInput = {
  comment?: string | null | undefined;
  sentiment: AiAssistantFeedbackSentiment;
};

export type AiAssistantFeedbackSentiment =
  | 'HELPFUL'
  | 'NOT_HELPFUL';

export type AiAssistantFeedbackCreateMutationVariables = Exact<{
  conversationId?: string | null | undefined;
  requestId?: string | null | undefined;
  voiceConversationUuid?: string | null | undefined;
  input: AiAssistantFeedbackCreateInput;
}>;


export type AiAssistantFeedbackCreateMutation = { aiAssistantFeedbackCreate: { userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type AiAssistantFeedbackCreateDocument = TypedDocumentNode<AiAssistantFeedbackCreateMutation, AiAssistantFeedbackCreateMutationVariables>;
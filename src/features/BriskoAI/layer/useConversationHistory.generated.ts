/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AiAssistantActionIntent =
  | 'LIVE_HELP_DIALOG'
  | 'SHOW_SUPPORT_ESCALATION'
  | 'SHOW_SUPPORT_PILLS'
  | 'TRANSFER_TO_SUPPORT';

export type AiAssistantConversationIntent =
  | 'BUSINESS_COACHING'
  | 'PRODUCT_SUPPORT';

export type AiAssistantUnifiedConversationOutputFormat =
  | 'TEXT'
  | 'VOICE';

export type AiAssistantUnifiedConversationSource =
  | 'TEXT'
  | 'VOICE';

export type UnifiedConversationHistoryQueryVariables = Exact<{
  intent: AiAssistantConversationIntent;
  outputFormat: AiAssistantUnifiedConversationOutputFormat;
}>;


export type UnifiedConversationHistoryQuery = { aiAssistantUnifiedConversationHistory: { conversationId: string | null, messages: Array<
      | { __typename: 'AiAssistantUnifiedConversationRequest', createdAt: string, text: string | null, source: AiAssistantUnifiedConversationSource, requestId: string }
      | { __typename: 'AiAssistantUnifiedConversationResponse', createdAt: string, text: string | null, source: AiAssistantUnifiedConversationSource, footnotes: Array<string>, errors: Array<string>, responseId: string, referencedObjects: Array<{ textRepresentation: string, type: string, encodedId: string }>, followups: Array<{ displayText: string, prompt: string }>, actions: Array<{ intent: AiAssistantActionIntent, metadata: string | null, followups: Array<{ displayText: string, prompt: string }> }>, visuals: Array<
          | { __typename: 'AiAssistantImage', altText: string | null, imageUrl: string | null, title: string | null, supportingLinkUrl: string | null }
          | { __typename: 'AiAssistantVideo', summary: string | null, url: string, thumbnailUrl: string | null }
        > }
      | { __typename: 'AiAssistantUnifiedConversationToolCallRequest', toolCallRequestId: string, createdAt: string, name: string, arguments: string, callId: string }
      | { __typename: 'AiAssistantUnifiedConversationToolCallResponse', toolCallResponseId: string, createdAt: string, output: string, callId: string }
    > } | null };

export type UnifiedConversationHistoryDocument = TypedDocumentNode<UnifiedConversationHistoryQuery, UnifiedConversationHistoryQueryVariables>;
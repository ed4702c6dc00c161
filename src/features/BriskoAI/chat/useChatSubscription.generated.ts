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

export type AiAssistantMessageDataFragment = { requestId: string | null, content:
    | { __typename: 'AiAssistantLoadResponse' }
    | { __typename: 'AiAssistantPartialResponse', response: string | null }
    | { __typename: 'AiAssistantPromptRequest', prompt: string }
    | { __typename: 'AiAssistantPromptResponse', response: string | null, footnotes: Array<string>, errors: Array<string>, visuals: Array<
        | { __typename: 'AiAssistantImage', altText: string | null, imageUrl: string | null, title: string | null, supportingLinkUrl: string | null }
        | { __typename: 'AiAssistantVideo', summary: string | null, url: string, thumbnailUrl: string | null }
      >, followups: Array<{ displayText: string, prompt: string }>, explanation: { body: string | null, boilerplate: string | null } | null, actions: Array<{ metadata: string | null, intent: AiAssistantActionIntent, followups: Array<{ displayText: string, prompt: string, metadata: string | null }> }>, referencedObjects: Array<{ encodedId: string, textRepresentation: string, type: string }> }
    | { __typename: 'AiAssistantTextMessage' }
    | { __typename: 'AiAssistantTextReviseExchange' }
   | null };

export type AiAssistantSubscriptionVariables = Exact<{
  conversationId: string;
}>;


export type AiAssistantSubscription = { aiAssistantMessages: { requestId: string | null, content:
      | { __typename: 'AiAssistantLoadResponse' }
      | { __typename: 'AiAssistantPartialResponse', response: string | null }
      | { __typename: 'AiAssistantPromptRequest', prompt: string }
      | { __typename: 'AiAssistantPromptResponse', response: string | null, footnotes: Array<string>, errors: Array<string>, visuals: Array<
          | { __typename: 'AiAssistantImage', altText: string | null, imageUrl: string | null, title: string | null, supportingLinkUrl: string | null }
          | { __typename: 'AiAssistantVideo', summary: string | null, url: string, thumbnailUrl: string | null }
        >, followups: Array<{ displayText: string, prompt: string }>, explanation: { body: string | null, boilerplate: string | null } | null, actions: Array<{ metadata: string | null, intent: AiAssistantActionIntent, followups: Array<{ displayText: string, prompt: string, metadata: string | null }> }>, referencedObjects: Array<{ encodedId: string, textRepresentation: string, type: string }> }
      | { __typename: 'AiAssistantTextMessage' }
      | { __typename: 'AiAssistantTextReviseExchange' }
     | null } | null };

export type AiAssistantDocument = TypedDocumentNode<AiAssistantSubscription, AiAssistantSubscriptionVariables>;
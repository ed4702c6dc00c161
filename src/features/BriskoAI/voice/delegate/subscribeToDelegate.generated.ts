/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * One subscription serves a whole conversation, so there is no key of a single task here.
 */
export type AiAssistantRealtimeVoiceSubscriptionVariables = Exact<{
  sessionId: string;
}>;


/**
 * Both aiAssistant and its update can be null, and __typename tells the three kinds of update
 * apart. Within a result, the response, the references and a reference's encodedId can be null as
 * well.
 */
export type AiAssistantRealtimeVoiceSubscription = { aiAssistant: { interactionKey: string, update:
      | { __typename: 'AiAssistantError', message: string }
      | { __typename: 'AiAssistantPlan', steps: Array<string> }
      | { __typename: 'AiAssistantResult', response: string | null, references: Array<{ encodedId: string | null, type: string }> | null, metadata: { intent: string | null } | null }
     | null } | null };

export type AiAssistantRealtimeVoiceDocument = TypedDocumentNode<AiAssistantRealtimeVoiceSubscription, AiAssistantRealtimeVoiceSubscriptionVariables>;

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * All three are required. The interactionKey is chosen by the caller, and updates on the
 * subscription carry a key of the same name.
 */
export type AiAssistantDelegateMutationVariables = Exact<{
  task: string;
  sessionId: string;
  interactionKey: string;
}>;


/**
 * The payload itself can be null, so readers need optional chaining before userErrors.
 */
export type AiAssistantDelegateMutation = { aiAssistantDelegate: { userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type AiAssistantDelegateDocument = TypedDocumentNode<AiAssistantDelegateMutation, AiAssistantDelegateMutationVariables>;

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AiAssistantTextReviseContentType =
  | 'PLAIN_TEXT';

export type AiAssistantTextReviseInput = {
  additionalInstructions?: string | null | undefined;
  contentType: AiAssistantTextReviseContentType;
  operation: AiAssistantTextReviseOperation;
  /** The text to revise. */
  submission: string;
};

export type AiAssistantTextReviseOperation =
  | 'CASUAL'
  | 'CHEERFUL'
  | 'PROFESSIONAL'
  | 'SHORTEN';

export type AiAssistantTextReviseMutationVariables = Exact<{
  conversationId: string;
  input: AiAssistantTextReviseInput;
}>;


export type AiAssistantTextReviseMutation = { data: { message: { content:
        | { __typename: 'AiAssistantLoadResponse' }
        | { __typename: 'AiAssistantPartialResponse' }
        | { __typename: 'AiAssistantPromptRequest' }
        | { __typename: 'AiAssistantPromptResponse' }
        | { __typename: 'AiAssistantTextMessage' }
        | { __typename: 'AiAssistantTextReviseExchange', errors: Array<string>, operation: AiAssistantTextReviseOperation, submission: string, revision: string | null, contentType: AiAssistantTextReviseContentType }
       | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type AiAssistantTextReviseDocument = TypedDocumentNode<AiAssistantTextReviseMutation, AiAssistantTextReviseMutationVariables>;
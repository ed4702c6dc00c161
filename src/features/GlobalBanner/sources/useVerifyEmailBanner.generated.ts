/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type SendConfirmationEmailMutationVariables = Exact<{
  id: string;
}>;


export type SendConfirmationEmailMutation = { sendConfirmationEmail: { user: { id: string, email: { confirmation: { isConfirmed: boolean, emailConfirmationSentAt: string | null } | null } | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type SendConfirmationEmailDocument = TypedDocumentNode<SendConfirmationEmailMutation, SendConfirmationEmailMutationVariables>;
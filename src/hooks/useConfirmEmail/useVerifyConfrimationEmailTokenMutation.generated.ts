/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type VerifyEmailConfirmationTokenInput = {
  token: string;
};

export type VerifyEmailConfirmationTokenMutationVariables = Exact<{
  input: VerifyEmailConfirmationTokenInput;
}>;


export type VerifyEmailConfirmationTokenMutation = { verifyEmailConfirmationToken: { success: boolean | null, userErrors: Array<{ message: string, path: Array<string> }> } };

export type VerifyEmailConfirmationTokenDocument = TypedDocumentNode<VerifyEmailConfirmationTokenMutation, VerifyEmailConfirmationTokenMutationVariables>;
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type DirectUploadCreateInput = {
  /** The file's MD5 hash, in Base64. */
  checksum: string;
  contentType: string;
  fileSize: number;
  filename: string;
};

export type DirectUploadDestinations =
  | 'GENERAL_UPLOADS';

export type DirectUploadCreateMutationVariables = Exact<{
  destination: DirectUploadDestinations;
  input: DirectUploadCreateInput;
}>;


export type DirectUploadCreateMutation = { directUploadCreate: { directUpload: { id: string, url: string, parameters: Array<{ name: string, value: string }> } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type DirectUploadCompleteMutationVariables = Exact<{
  directUploadId: string;
}>;


export type DirectUploadCompleteMutation = { directUploadComplete: { directUpload: { id: string, url: string, parameters: Array<{ name: string, value: string }> } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type DirectUploadCreateDocument = TypedDocumentNode<DirectUploadCreateMutation, DirectUploadCreateMutationVariables>;
export type DirectUploadCompleteDocument = TypedDocumentNode<DirectUploadCompleteMutation, DirectUploadCompleteMutationVariables>;
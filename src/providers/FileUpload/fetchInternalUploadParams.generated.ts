/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type UploadDestinationsEnum =
  | 'FILE_ATTACHMENTS'
  | 'UPLOADS';

export type GetInternalUploadAuthorizationQueryVariables = Exact<{
  filename: string;
  destination: UploadDestinationsEnum;
  contentType: string;
}>;


export type GetInternalUploadAuthorizationQuery = { uploadAuthorization: { url: string, fields: { key: string, acl: string, policy: string, xAmzSignature: string, xAmzDate: string, xAmzAlgorithm: string, xAmzCredential: string, contentType: string } } | null };

export type UploadAuthorizationDataFragment = { url: string, fields: { key: string, acl: string, policy: string, xAmzSignature: string, xAmzDate: string, xAmzAlgorithm: string, xAmzCredential: string, contentType: string } };

export type GetInternalUploadAuthorizationDocument = TypedDocumentNode<GetInternalUploadAuthorizationQuery, GetInternalUploadAuthorizationQueryVariables>;
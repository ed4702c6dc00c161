/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type PlaidPlatform =
  | 'ANDROID'
  | 'IOS';

export type PlaidLinkAccountTokenQueryVariables = Exact<{
  platform: PlaidPlatform;
}>;


export type PlaidLinkAccountTokenQuery = { plaidLinkAccountToken: { linkToken: string | null } | null };

export type PlaidLinkAccountTokenDocument = TypedDocumentNode<PlaidLinkAccountTokenQuery, PlaidLinkAccountTokenQueryVariables>;
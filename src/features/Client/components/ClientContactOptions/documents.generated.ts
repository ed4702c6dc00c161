/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
/**
 * Types the results and variables of the conversation and client phone operations. They describe
 * exactly the fields those operations select, so a change to a query has to be matched here or the
 * compiler will accept fields that never arrive.
 */
export type GetConversationIdQueryVariables = Exact<{
  externalPhoneNumber?: string | null | undefined;
}>;


export type GetConversationIdQuery = { conversations: { edges: Array<{ cursor: string, node: { id: string } }> } };

export type CreateConversationMutationVariables = Exact<{
  recipient?: string | null | undefined;
}>;


/**
 * The payload and the `conversation` in it can each be null, so both need a check before the id is
 * read.
 */
export type CreateConversationMutation = { smsConversationCreate: { conversation: { id: string } | null } | null };

/**
 * `normalizedPhoneNumber` and `client` can be null, while `number` and `friendly` are always
 * there.
 */
export type ClientPhoneDataFragment = { id: string, description: string | null, friendly: string, number: string, normalizedPhoneNumber: string | null, client: { id: string, name: string } | null };

export type ClientPhonesQueryVariables = Exact<{
  searchTerm?: string | null | undefined;
  cursor?: string | null | undefined;
}>;


/**
 * For the next page, `endCursor` goes back in as the `cursor` variable while `hasNextPage` is
 * true.
 */
export type ClientPhonesQuery = { clientPhones: { totalCount: number, edges: Array<{ cursor: string, node: { id: string, description: string | null, friendly: string, number: string, normalizedPhoneNumber: string | null, client: { id: string, name: string } | null } }>, pageInfo: { endCursor: string | null, startCursor: string | null, hasNextPage: boolean } } };

export type GetConversationIdDocument = TypedDocumentNode<GetConversationIdQuery, GetConversationIdQueryVariables>;
export type CreateConversationDocument = TypedDocumentNode<CreateConversationMutation, CreateConversationMutationVariables>;
export type ClientPhonesDocument = TypedDocumentNode<ClientPhonesQuery, ClientPhonesQueryVariables>;

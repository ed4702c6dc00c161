/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type FetchClientsByNameQueryVariables = Exact<{
  clientName: string;
}>;


/**
 * A node is either a client or an empty object, which stands for a search result that the query
 * selects no fields of. Check that a node has an `id` before reading its fields.
 */
export type FetchClientsByNameQuery = { search: { nodes: Array<
      | { id: string, name: string, clientProperties: { totalCount: number, nodes: Array<{ id: string, name: string | null, address: { id: string, street: string | null, city: string | null, postalCode: string | null, province: string | null, country: string | null } }> } }
      | Record<PropertyKey, never>
    > } };

/**
 * Ties the result to its variables, so that Apollo's `query` can infer both from the document.
 */
export type FetchClientsByNameDocument = TypedDocumentNode<FetchClientsByNameQuery, FetchClientsByNameQueryVariables>;

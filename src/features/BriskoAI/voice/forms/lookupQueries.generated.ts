/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type TeamMembersQueryVariables = Exact<{ [key: string]: never; }>;


export type TeamMembersQuery = { users: { totalCount: number, nodes: Array<{ id: string, name: { full: string } }> } };

export type AllTaxRatesQueryVariables = Exact<{ [key: string]: never; }>;


export type AllTaxRatesQuery = { taxRates: { nodes: Array<{ id: string, name: string, tax: number }> } };

export type AllClientsQueryVariables = Exact<{ [key: string]: never; }>;


export type AllClientsQuery = { clients: { totalCount: number, nodes: Array<{ id: string, name: string }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } };

export type NamedPlaceFragment = { id: string, name: string | null, address: { id: string, street: string | null, city: string | null, postalCode: string | null, province: string | null, country: string | null } };

export type ClientPropertiesQueryVariables = Exact<{
  clientId: string;
}>;


export type ClientPropertiesQuery = { client: { id: string, name: string, clientProperties: { totalCount: number, nodes: Array<{ id: string, name: string | null, address: { id: string, street: string | null, city: string | null, postalCode: string | null, province: string | null, country: string | null } }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } } | null };

export type SearchForClientNamesQueryVariables = Exact<{
  searchTerm: string;
}>;


export type SearchForClientNamesQuery = { search: { nodes: Array<
      | { id: string, name: string }
      | Record<PropertyKey, never>
    > } };

export type FetchClientsByNameQueryVariables = Exact<{
  clientName: string;
}>;


export type FetchClientsByNameQuery = { search: { nodes: Array<
      | { id: string, name: string, clientProperties: { totalCount: number, nodes: Array<{ id: string, name: string | null, address: { id: string, street: string | null, city: string | null, postalCode: string | null, province: string | null, country: string | null } }> } }
      | Record<PropertyKey, never>
    > } };

export type ClientPropertiesSearchQueryVariables = Exact<{
  searchTerm?: string | null | undefined;
  clientId: string;
}>;


export type ClientPropertiesSearchQuery = { properties: { totalCount: number, nodes: Array<{ id: string, name: string | null, address: { id: string, street: string | null, city: string | null, postalCode: string | null, province: string | null, country: string | null } }>, pageInfo: { hasNextPage: boolean, endCursor: string | null } } };

export type ClientTaxesQueryVariables = Exact<{
  clientId: string;
}>;


export type ClientTaxesQuery = { client: { id: string, properties: Array<{ id: string, taxRate: { id: string, label: string, name: string, tax: number } | null }> } | null };

export type TeamMembersDocument = TypedDocumentNode<TeamMembersQuery, TeamMembersQueryVariables>;
export type AllTaxRatesDocument = TypedDocumentNode<AllTaxRatesQuery, AllTaxRatesQueryVariables>;
export type AllClientsDocument = TypedDocumentNode<AllClientsQuery, AllClientsQueryVariables>;
export type ClientPropertiesDocument = TypedDocumentNode<ClientPropertiesQuery, ClientPropertiesQueryVariables>;
export type SearchForClientNamesDocument = TypedDocumentNode<SearchForClientNamesQuery, SearchForClientNamesQueryVariables>;
export type FetchClientsByNameDocument = TypedDocumentNode<FetchClientsByNameQuery, FetchClientsByNameQueryVariables>;
export type ClientPropertiesSearchDocument = TypedDocumentNode<ClientPropertiesSearchQuery, ClientPropertiesSearchQueryVariables>;
export type ClientTaxesDocument = TypedDocumentNode<ClientTaxesQuery, ClientTaxesQueryVariables>;
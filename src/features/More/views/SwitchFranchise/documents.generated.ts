/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type UserFranchiseQueryQueryVariables = Exact<{ [key: string]: never; }>;


export type UserFranchiseQueryQuery = { user: { id: string, aliasInformation: { hasAlias: boolean, isAlias: boolean, aliases: Array<{ id: string, account: { id: string, name: string } }> } | null } | null };

export type UserDetailsFragment = { id: string, aliasInformation: { hasAlias: boolean, isAlias: boolean, aliases: Array<{ id: string, account: { id: string, name: string } }> } | null };

export type FranchisePlaceQueryVariables = Exact<{ [key: string]: never; }>;


export type FranchisePlaceQuery = { account: { id: string, name: string, companyDetails: { address: string | null } | null, accountOwner: { id: string, name: { full: string } } | null } };

export type AccountDetailsQueryQueryVariables = Exact<{ [key: string]: never; }>;


export type AccountDetailsQueryQuery = { account: { id: string, name: string } };

export type AccountDetailsFragment = { id: string, name: string };

export type UserFranchiseQueryDocument = TypedDocumentNode<UserFranchiseQueryQuery, UserFranchiseQueryQueryVariables>;
export type FranchisePlaceDocument = TypedDocumentNode<FranchisePlaceQuery, FranchisePlaceQueryVariables>;
export type AccountDetailsQueryDocument = TypedDocumentNode<AccountDetailsQueryQuery, AccountDetailsQueryQueryVariables>;
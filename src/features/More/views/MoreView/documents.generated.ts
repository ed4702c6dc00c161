/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type MoreAccountAndUserDetailsQueryVariables = Exact<{ [key: string]: never; }>;


export type MoreAccountAndUserDetailsQuery = { user: { id: string, isAccountAdmin: boolean, mobileReferralsEnabled: boolean, name: { full: string, first: string | null, last: string | null }, aliasInformation: { hasAlias: boolean, isAlias: boolean, aliases: Array<{ id: string, account: { id: string, name: string } }> } | null } | null, account: { id: string, name: string, companyDetails: { logoUrl: string | null } | null } };

export type MoreUserDetailsFragment = { id: string, isAccountAdmin: boolean, mobileReferralsEnabled: boolean, name: { full: string, first: string | null, last: string | null }, aliasInformation: { hasAlias: boolean, isAlias: boolean, aliases: Array<{ id: string, account: { id: string, name: string } }> } | null };

export type MoreAccountDetailsFragment = { id: string, name: string, companyDetails: { logoUrl: string | null } | null };

export type MoreAccountAndUserDetailsDocument = TypedDocumentNode<MoreAccountAndUserDetailsQuery, MoreAccountAndUserDetailsQueryVariables>;
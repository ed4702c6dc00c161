/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type AccountCompanyDetailsUpdateAttributes = {
  city?: string | null | undefined;
  country?: string | null | undefined;
  email?: string | null | undefined;
  latitude?: number | null | undefined;
  longitude?: number | null | undefined;
  name?: string | null | undefined;
  phone?: string | null | undefined;
  postalCode?: string | null | undefined;
  province?: string | null | undefined;
  street1?: string | null | undefined;
  street2?: string | null | undefined;
  websiteUrl?: string | null | undefined;
};

export type CompanyDetailsFieldsFragment = { address: string | null, city: string | null, country: string | null, name: string | null, phone: string | null, postalCode: string | null, province: string | null, street1: string | null, street2: string | null, websiteUrl: string | null, email: { raw: string } | null };

export type CompanyDetailsQueryVariables = Exact<{ [key: string]: never; }>;


export type CompanyDetailsQuery = { account: { id: string, companyDetails: { address: string | null, city: string | null, country: string | null, name: string | null, phone: string | null, postalCode: string | null, province: string | null, street1: string | null, street2: string | null, websiteUrl: string | null, email: { raw: string } | null } | null } };

export type AccountEditCompanyDetailsMutationVariables = Exact<{
  input: AccountCompanyDetailsUpdateAttributes;
}>;


export type AccountEditCompanyDetailsMutation = { data: { account: { id: string, name: string, companyDetails: { address: string | null, city: string | null, country: string | null, name: string | null, phone: string | null, postalCode: string | null, province: string | null, street1: string | null, street2: string | null, websiteUrl: string | null, email: { raw: string } | null } | null } | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type CompanyDetailsDocument = TypedDocumentNode<CompanyDetailsQuery, CompanyDetailsQueryVariables>;
export type AccountEditCompanyDetailsDocument = TypedDocumentNode<AccountEditCompanyDetailsMutation, AccountEditCompanyDetailsMutationVariables>;
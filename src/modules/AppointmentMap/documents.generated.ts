/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type CompanyDetailsCoordinatesQueryVariables = Exact<{ [key: string]: never; }>;


export type CompanyDetailsCoordinatesQuery = { account: { id: string, companyDetails: { address: string | null, coordinates: { latitude: number, longitude: number } | null } | null } };

export type CompanyDetailsCoordinatesDocument = TypedDocumentNode<CompanyDetailsCoordinatesQuery, CompanyDetailsCoordinatesQueryVariables>;
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsManagedAccountAddressQueryVariables = Exact<{ [key: string]: never; }>;


export type BriskoPaymentsManagedAccountAddressQuery = { briskoPaymentsManagedAccount: { id: string, companyName: string | null, address: { city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null } | null } | null };

export type BriskoPaymentsManagedAccountAddressDocument = TypedDocumentNode<BriskoPaymentsManagedAccountAddressQuery, BriskoPaymentsManagedAccountAddressQueryVariables>;
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ClientBillingAddressQueryVariables = Exact<{
  clientId: string;
}>;


export type ClientBillingAddressQuery = { client: { id: string, name: string, billingAddress: { id: string, name: string | null, street1: string | null, street2: string | null, city: string | null, province: string | null, postalCode: string | null, country: string | null, geoStatus: string | null, coordinates: { point: string } | null } | null } | null };

export type ClientBillingAddressDocument = TypedDocumentNode<ClientBillingAddressQuery, ClientBillingAddressQueryVariables>;
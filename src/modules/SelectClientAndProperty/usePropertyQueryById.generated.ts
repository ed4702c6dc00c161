/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type PickedPropertyFragment = { id: string, isBillingAddress: boolean, name: string | null, routingOrder: number | null, client: { id: string }, address: { id: string, city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null, street1: string | null, street2: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null } };

export type PropertyByIdQueryVariables = Exact<{
  propertyId: string;
}>;


export type PropertyByIdQuery = { property: { id: string, isBillingAddress: boolean, name: string | null, routingOrder: number | null, client: { id: string }, address: { id: string, city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null, street1: string | null, street2: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null } } | null };

export type PropertyByIdDocument = TypedDocumentNode<PropertyByIdQuery, PropertyByIdQueryVariables>;
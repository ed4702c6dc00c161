/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type KnownClientFragment = { id: string, name: string, isLead: boolean };

export type ClientContactDetailsQueryVariables = Exact<{
  clientId: string;
}>;


export type ClientContactDetailsQuery = { client: { id: string, name: string, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean }>, emails: Array<{ id: string, description: string | null, address: string, primary: boolean }>, properties: Array<{ id: string, isBillingAddress: boolean, name: string | null, routingOrder: number | null, address: { id: string, city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null, street1: string | null, street2: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null } }> } | null };

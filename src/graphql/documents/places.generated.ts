/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type CoordinatesFragment = { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string };

export type PropertyAddressFragment = { id: string, isBillingAddress: boolean, name: string | null, routingOrder: number | null, address: { id: string, city: string | null, country: string | null, postalCode: string | null, province: string | null, street: string | null, street1: string | null, street2: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null } };

export type PropertyActionItemFragment = { id: string, name: string | null, address: { id: string, street: string | null, street1: string | null, street2: string | null, city: string | null, province: string | null, postalCode: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null }, client: { id: string } };

export type HeaderAddressFragment = { id: string, name: string | null, address: { id: string, street: string | null, street1: string | null, street2: string | null, postalCode: string | null, province: string | null, city: string | null, country: string | null, geoStatus: string | null, coordinates: { latitude: number, latitudeString: string, longitude: number, longitudeString: string, point: string } | null } };

export type InvoiceBillingAddressFragment = { city: string | null, postalCode: string | null, province: string | null, street: string | null, name: string | null };

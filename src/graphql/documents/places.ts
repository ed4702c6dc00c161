import { gql } from "@apollo/client";

export const CoordinatesFragment = gql`
	fragment Coordinates on GeoPoint {
		latitude
		latitudeString
		longitude
		longitudeString
		point
	}
`;

/** For lists and pickers of properties. */
export const PropertyAddressFragment = gql`
	fragment PropertyAddress on Property {
		id
		isBillingAddress
		name
		address {
			id
			city
			country
			postalCode
			province
			street
			street1
			street2
			geoStatus
			coordinates {
				...Coordinates
			}
		}
		routingOrder
	}
	${CoordinatesFragment}
`;

/** For a work object's property. */
export const PropertyActionItemFragment = gql`
	fragment PropertyActionItem on Property {
		id
		name
		address {
			id
			street
			street1
			street2
			city
			province
			postalCode
			geoStatus
			coordinates {
				...Coordinates
			}
		}
		client {
			id
		}
	}
	${CoordinatesFragment}
`;

/** For the address in a screen's header. */
export const HeaderAddressFragment = gql`
	fragment HeaderAddress on Property {
		id
		name
		address {
			id
			street
			street1
			street2
			postalCode
			province
			city
			country
			geoStatus
			coordinates {
				...Coordinates
			}
		}
	}
	${CoordinatesFragment}
`;

export const InvoiceBillingAddressFragment = gql`
	fragment InvoiceBillingAddress on InvoiceBillingAddress {
		city
		postalCode
		province
		street
		name
	}
`;

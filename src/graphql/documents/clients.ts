import { gql } from "@apollo/client";
import { CustomFieldFragment } from "./customFields";

/** A phone number, and whether it can receive text messages. */
export const ClientPhonesFragment = gql`
	fragment ClientPhones on ClientPhoneNumber {
		id
		description
		friendly
		normalizedPhoneNumber
		primary
		smsAllowed
	}
`;

/** An additional contact of a client or a property. */
export const ClientContactFragment = gql`
	fragment ClientContact on ClientContact {
		id
		name
		firstName
		lastName
		role
		isBillingContact
		phones {
			nodes {
				...ClientPhones
			}
		}
		emails {
			nodes {
				id
				description
				address
				primary
			}
		}
	}
	${ClientPhonesFragment}
`;

export const ClientBillingAddressFragment = gql`
	fragment ClientBillingAddress on Client {
		billingAddress {
			id
			name
			street1
			street2
			city
			province
			postalCode
			country
			geoStatus
			coordinates {
				point
			}
		}
	}
`;

/** The fields that can be edited in the client's sections. */
export const ClientSectionsFragment = gql`
	fragment ClientSections on Client {
		name
		firstName
		lastName
		companyName
		isCompany
		...ClientBillingAddress
		customFields {
			...CustomField
		}
		sourceAttribution @include(if: $canViewSourceAttribution) {
			attributionType
			sourceText
			metadata
			source {
				__typename
				... on CustomLeadSource {
					id
					label
				}
				... on Application {
					id
				}
				... on Client {
					id
					name
				}
			}
		}
	}
	${ClientBillingAddressFragment}
	${CustomFieldFragment}
`;

import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	ClientContactFragment as ClientContact,
	ClientPhonesFragment as ClientPhones,
} from "./clients.generated";
import { CustomFieldFragment } from "./customFields";

/** A number with what one can do with it. */
export const ClientPhonesFragment: TypedDocumentNode<ClientPhones> = gql`
	fragment ClientPhones on ClientPhoneNumber {
		id
		description
		friendly
		normalizedPhoneNumber
		primary
		smsAllowed
	}
`;

/** A further person at a client or a property, with all ways to reach him. */
export const ClientContactFragment: TypedDocumentNode<ClientContact> = gql`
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

/** What the forms of a client's own sections edit. */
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

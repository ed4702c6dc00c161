import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	ClientContactFragment as ClientContact,
	ClientPhonesFragment as ClientPhones,
} from "./clients.generated";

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

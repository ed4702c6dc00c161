import { gql } from "@apollo/client";
import { ClientPhonesFragment } from "@/graphql/documents";
import type {
	ContactDetailsEditDocument,
	SavedContactDetailsDocument,
} from "./documents.generated";

const CONTACT_DETAILS = gql`
	fragment ContactDetails on Client {
		id
		phones {
			...ClientPhones
		}
		emails {
			...ClientEmails
		}
	}
	fragment ClientEmails on ClientEmail {
		id
		description
		address
		primary
	}
	${ClientPhonesFragment}
`;

export const CONTACT_DETAILS_EDIT: ContactDetailsEditDocument = gql`
	mutation ContactDetailsEdit($clientId: EncodedId!, $input: ClientEditInput!) {
		data: clientEdit(clientId: $clientId, input: $input) {
			client {
				...ContactDetails
			}
			userErrors {
				message
				path
			}
		}
	}
	${CONTACT_DETAILS}
`;

export const SAVED_CONTACT_DETAILS: SavedContactDetailsDocument = gql`
	query SavedContactDetails($clientId: EncodedId!) {
		client(id: $clientId) {
			...ContactDetails
		}
	}
	${CONTACT_DETAILS}
`;

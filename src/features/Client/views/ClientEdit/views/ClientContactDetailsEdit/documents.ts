import { gql, type TypedDocumentNode } from "@apollo/client";
import { ClientPhonesFragment } from "@/graphql/documents";
import type {
	ContactDetailsEditMutation,
	ContactDetailsEditMutationVariables,
	SavedContactDetailsQuery,
	SavedContactDetailsQueryVariables,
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

export const CONTACT_DETAILS_EDIT: TypedDocumentNode<
	ContactDetailsEditMutation,
	ContactDetailsEditMutationVariables
> = gql`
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

export const SAVED_CONTACT_DETAILS: TypedDocumentNode<
	SavedContactDetailsQuery,
	SavedContactDetailsQueryVariables
> = gql`
	query SavedContactDetails($clientId: EncodedId!) {
		client(id: $clientId) {
			...ContactDetails
		}
	}
	${CONTACT_DETAILS}
`;

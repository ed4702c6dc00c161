import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment, useQuery } from "@apollo/client/react";
import { ClientPhonesFragment, PropertyAddressFragment } from "@/graphql/documents";
import type {
	ClientContactDetailsQuery,
	ClientContactDetailsQueryVariables,
	ClientNameFragment,
} from "./useKnownClient.generated";

const CLIENT_NAME: TypedDocumentNode<ClientNameFragment> = gql`
	fragment ClientName on Client {
		id
		name
	}
`;

/** A client's name, if the phone has met him anywhere: in a list, on an invoice. */
export function useKnownClientName(clientId: string | undefined): string | undefined {
	const { data, complete } = useFragment({
		fragment: CLIENT_NAME,
		from: clientId ? { __typename: "Client", id: clientId } : null,
	});
	return complete ? data.name : undefined;
}

const CLIENT_CONTACT_DETAILS: TypedDocumentNode<
	ClientContactDetailsQuery,
	ClientContactDetailsQueryVariables
> = gql`
	query ClientContactDetails($clientId: EncodedId!) {
		client(id: $clientId) {
			id
			name
			phones {
				...ClientPhones
			}
			emails {
				id
				description
				address
				primary
			}
			properties {
				...PropertyAddress
			}
		}
	}
	${ClientPhonesFragment}
	${PropertyAddressFragment}
`;

/** A client's name, numbers and addresses, for whoever needs no more of him. */
export function useClientContactDetailsQuery(clientId: string | undefined) {
	const { data, error, loading, refetch } = useQuery(CLIENT_CONTACT_DETAILS, {
		variables: { clientId: clientId ?? "" },
		skip: !clientId,
	});
	return { client: data?.client, error, loading, refetch };
}

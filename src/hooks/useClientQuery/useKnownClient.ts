import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment, useQuery } from "@apollo/client/react";
import { ClientPhonesFragment, PropertyAddressFragment } from "@/graphql/documents";
import type {
	ClientContactDetailsQuery,
	ClientContactDetailsQueryVariables,
	KnownClientFragment,
} from "./useKnownClient.generated";

const KNOWN_CLIENT: TypedDocumentNode<KnownClientFragment> = gql`
	fragment KnownClient on Client {
		id
		name
		isLead
	}
`;

/** Whom the phone has met anywhere, in a list or on an invoice, which may not say whether he is a lead. */
export function useKnownClient(
	clientId: string | undefined,
): { name: string; isLead: boolean } | undefined {
	const { data } = useFragment({
		fragment: KNOWN_CLIENT,
		from: clientId ? { __typename: "Client", id: clientId } : null,
	});
	return data?.name ? { name: data.name, isLead: Boolean(data.isLead) } : undefined;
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

import { gql, type TypedDocumentNode } from "@apollo/client";
import { useFragment } from "@apollo/client/react";
import type { KnownClientFragment } from "./useCachedClient.generated";

const CACHED_CLIENT: TypedDocumentNode<KnownClientFragment> = gql`
	fragment KnownClient on Client {
		id
		name
		isLead
	}
`;

/** A client from the cache, whichever query fetched it. Some of them don't return whether the client is a lead. */
export function useCachedClient(
	clientId: string | undefined,
): { name: string; isLead: boolean } | undefined {
	const { data } = useFragment({
		fragment: CACHED_CLIENT,
		from: clientId ? { __typename: "Client", id: clientId } : null,
	});
	return data?.name ? { name: data.name, isLead: Boolean(data.isLead) } : undefined;
}

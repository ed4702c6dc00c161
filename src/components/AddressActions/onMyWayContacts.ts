import type { OnMyWayContact } from "./types";

interface People {
	contacts?: { nodes: readonly OnMyWayContact[] };
}

/** Who may be told that somebody is on the way: the client, his contacts, then those at the property. */
export function onMyWayContacts(
	client: (OnMyWayContact & People) | null | undefined,
	property?: People | null,
): OnMyWayContact[] {
	if (!client) return [];
	const { name, role, isBillingContact } = client;
	return [
		{ name, role, isBillingContact: isBillingContact ?? false },
		...(client.contacts?.nodes ?? []),
		...(property?.contacts?.nodes ?? []),
	];
}

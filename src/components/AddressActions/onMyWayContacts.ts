import type { OnMyWayContact } from "./types";

interface ContactOwner {
	contacts?: { nodes: readonly OnMyWayContact[] };
}

/** Who can be told that a worker is on the way: the client, the client's contacts, then those at the property. */
export function onMyWayContacts(
	client: (OnMyWayContact & ContactOwner) | null | undefined,
	property?: ContactOwner | null,
): OnMyWayContact[] {
	if (!client) return [];
	const { name, role, isBillingContact } = client;
	return [
		{ name, role, isBillingContact: isBillingContact ?? false },
		...(client.contacts?.nodes ?? []),
		...(property?.contacts?.nodes ?? []),
	];
}

import { useState } from "react";
import type { OnMyWayContact } from "@/components/AddressActions";
import { ContactActionItem } from "@/components/ContactSelect";
import { CONTACT_SELECT_ROUTE, open } from "@/navigation/routes";

/** The recipient of the text: the client, unless one of their contacts was selected. */
export function useContactSelect(contacts: OnMyWayContact[]) {
	const [chosen, setChosen] = useState<OnMyWayContact[]>([]);
	const recipient = chosen[0] ?? contacts[0];

	const choose = () =>
		open(CONTACT_SELECT_ROUTE, {
			contacts,
			callback: ({ contactIds }) =>
				contactIds &&
				setChosen(
					contactIds.flatMap((id) => (id ? contacts.filter((contact) => contact.id === id) : [])),
				),
		});
	const ids = chosen.flatMap(({ id }) => id ?? []);
	return {
		selectedRecipientIds: ids.length ? ids : undefined,
		renderContactSelectActionItem: () =>
			recipient ? (
				<ContactActionItem contact={recipient} onPress={contacts.length > 1 ? choose : undefined} />
			) : null,
	};
}

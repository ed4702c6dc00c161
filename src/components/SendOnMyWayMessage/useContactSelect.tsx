import { useState } from "react";
import type { OnMyWayContact } from "@/components/AddressActions";
import { ContactActionItem } from "@/components/ContactSelect";
import { CONTACT_SELECT_ROUTE, open } from "@/navigation/routes";

/** The recipient of the text: the client, unless one of their contacts was selected. */
export function useContactSelect(contacts: OnMyWayContact[]) {
	const [selectedContacts, setSelectedContacts] = useState<OnMyWayContact[]>([]);
	const recipient = selectedContacts[0] ?? contacts[0];

	const openContactSelect = () =>
		open(CONTACT_SELECT_ROUTE, {
			contacts,
			callback({ contactIds }) {
				if (!contactIds) return;
				const findContacts = (id: string | undefined) =>
					id ? contacts.filter((contact) => contact.id === id) : [];
				setSelectedContacts(contactIds.flatMap(findContacts));
			},
		});
	const ids = selectedContacts.flatMap(({ id }) => id ?? []);
	return {
		selectedRecipientIds: ids.length ? ids : undefined,
		renderContactSelectActionItem: () =>
			recipient ? (
				<ContactActionItem
					contact={recipient}
					onPress={contacts.length > 1 ? openContactSelect : undefined}
				/>
			) : null,
	};
}

import { useMemo, useRef } from "react";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { useSystemBarPadding } from "@/components/BottomTabs";
import { useModalHeader } from "@/components/NavigationHeader";
import { navigateBack, useParams } from "@/navigation/routes";
import { ActionItemGroup, Card } from "@/tessaline";
import { ContactActionItem } from "./ContactActionItem";
import { messages } from "./messages";

/** Lets the user select one of the given contacts. */
export function ContactSelect() {
	const { formatMessage } = useIntl();
	const { contacts, callback } = useParams("ContactSelect");
	const hasSelectedContact = useRef(false);
	const title = formatMessage(messages.contactSelectViewTitle);
	const overrides = useMemo(() => ({ title }), [title]);
	useModalHeader({
		overrides,
		onClose: () => {
			if (!hasSelectedContact.current) callback({});
		},
	});
	const paddingBottom = useSystemBarPadding();
	const selectContact = (id: string | undefined) => {
		hasSelectedContact.current = true;
		callback({ contactIds: [id] });
		navigateBack();
	};
	return (
		<ScrollView contentContainerStyle={{ paddingBottom }}>
			<Card>
				<ActionItemGroup>
					{contacts.map((contact) => (
						<ContactActionItem
							key={contact.id ?? "primary"}
							contact={contact}
							onPress={() => selectContact(contact.id)}
						/>
					))}
				</ActionItemGroup>
			</Card>
		</ScrollView>
	);
}

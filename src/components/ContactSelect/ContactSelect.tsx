import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useMemo, useRef } from "react";
import { useIntl } from "react-intl";
import { ScrollView } from "react-native";
import { useCoveredByPhone } from "@/components/BottomTabs";
import { useBuildModalHeaderOptions } from "@/components/NavigationHeader";
import { navigateBack, useParams } from "@/navigation/routes";
import { ActionItemGroup, Card } from "@/tessaline";
import { ContactActionItem } from "./ContactActionItem";
import { messages } from "./messages";

/** Lets the user select one of the given contacts. */
export function ContactSelect() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { contacts, callback } = useParams("ContactSelect");
	const hasChosen = useRef(false);
	const title = formatMessage(messages.contactSelectViewTitle);
	const header = useBuildModalHeaderOptions({
		overrides: useMemo(() => ({ title }), [title]),
		onClose: () => hasChosen.current || callback({}),
	});
	useLayoutEffect(() => navigation.setOptions(header), [navigation, header]);
	const choose = (id: string | undefined) => {
		hasChosen.current = true;
		callback({ contactIds: [id] });
		navigateBack();
	};
	return (
		<ScrollView contentContainerStyle={{ paddingBottom: useCoveredByPhone() }}>
			<Card>
				<ActionItemGroup>
					{contacts.map((contact) => (
						<ContactActionItem
							key={contact.id ?? "primary"}
							contact={contact}
							onPress={() => choose(contact.id)}
						/>
					))}
				</ActionItemGroup>
			</Card>
		</ScrollView>
	);
}

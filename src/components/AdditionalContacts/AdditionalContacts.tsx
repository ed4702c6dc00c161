import { memo, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	type EmailAddress,
	EmailOptionsSheet,
	type PhoneNumber,
	PhoneOptionsSheet,
} from "@/components/ContactOptionsSheets";
import { LimitedItemsList } from "@/components/LimitedItemsList";
import {
	ActionItem,
	type BottomSheetHandle,
	buildThemedStyles,
	Card,
	Flex,
	IconButton,
	Text,
} from "@/tessaline";
import { messages } from "./messages";

interface Contact {
	id: string;
	name?: string | null;
	role?: string | null;
	isBillingContact?: boolean | null;
	phones: { nodes: readonly PhoneNumber[] };
	emails: { nodes: readonly EmailAddress[] };
}

interface AdditionalContactsProps {
	contacts: readonly Contact[];
}

/** Additional contacts of a client or a property, with a button for each way to reach them. */
export const AdditionalContacts = memo(function AdditionalContacts({
	contacts,
}: AdditionalContactsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	if (contacts.length === 0) return null;
	const title = formatMessage(messages.additionalContactsCardLabel);
	const items = contacts.map((contact) => ({
		id: contact.id,
		primaryText: contact.name ?? "",
		content: { data: contact, render: (data: unknown) => <Details {...(data as Contact)} /> },
		lastColumn: { overrideJSX: <Buttons contact={contact} /> },
	}));
	return (
		<View accessibilityLabel={title} importantForAccessibility="no">
			<Card>
				<ActionItem title={title} />
				<View style={styles.rows}>
					<LimitedItemsList items={items} keyExtractor={({ id }) => id} />
				</View>
			</Card>
		</View>
	);
});

function Details({ role, isBillingContact }: Contact) {
	const { formatMessage } = useIntl();
	return (
		<Flex template={["grow", "shrink"]} gap="small">
			{role ? (
				<Text level="textSupporting" variation="subdued" maxLines="single" selectable={false}>
					{role}
				</Text>
			) : null}
			{isBillingContact ? (
				<Text level="textSupporting" variation="subdued">
					{formatMessage(messages.billingContact)}
				</Text>
			) : null}
		</Flex>
	);
}

function Buttons({ contact }: { contact: Contact }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const phoneSheet = useRef<BottomSheetHandle>(null);
	const emailSheet = useRef<BottomSheetHandle>(null);
	const phones = contact.phones.nodes;
	const emails = contact.emails.nodes;
	const name = contact.name || formatMessage(messages.contact);
	return (
		<View style={styles.buttons}>
			{phones.length > 0 ? (
				<>
					<IconButton
						name="phone"
						color="heading"
						accessibilityLabel={formatMessage(messages.call, { name })}
						onPress={() => phoneSheet.current?.open()}
					/>
					<PhoneOptionsSheet phoneNumbers={phones} phoneOptionsRef={phoneSheet} showSmsOption />
				</>
			) : null}
			{emails.length > 0 ? (
				<>
					<IconButton
						name="email"
						color="heading"
						accessibilityLabel={formatMessage(messages.email, { name })}
						onPress={() => emailSheet.current?.open()}
					/>
					<EmailOptionsSheet emails={emails} emailOptionsRef={emailSheet} />
				</>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	rows: { marginTop: -tokens["space-slim"], paddingBottom: tokens["space-small"] },
	buttons: { flexDirection: "row" },
}));

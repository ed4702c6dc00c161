/*
 * Lists contacts in a card, each with its role, a billing note and buttons for calling and
 * writing. The list gets plain items whose details and buttons are rendered by two helper
 * components. Each row of buttons owns the sheets that it opens, so no state is shared between
 * contacts.
 */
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
	/**
	 * An empty list of nodes hides the button for that way of contact.
	 */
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
	// Has to stay below the hooks, which React needs to run in the same order on every render.
	// Without contacts there is no card, not even a title.
	if (contacts.length === 0) return null;
	const title = formatMessage(messages.additionalContactsCardLabel);
	// A contact without a name gets an empty main text here, while its buttons use a general word
	// instead.
	const items = contacts.map((contact) => ({
		id: contact.id,
		primaryText: contact.name ?? "",
		content: {
			data: contact,
			render: (data: Contact) => <ContactDetails {...data} />,
		},
		lastColumn: { overrideJSX: <ContactButtons contact={contact} /> },
	}));
	// On Android, "no" takes only this wrapper out of the accessibility tree; the rows and buttons
	// inside can still be reached.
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

/**
 * Either part may be missing. An empty role is left out like a missing one.
 */
function ContactDetails({ role, isBillingContact }: Contact) {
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

function ContactButtons({ contact }: { contact: Contact }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	// The refs belong to one contact, so a press opens the sheet with that contact's numbers.
	// Button and sheet are rendered under the same condition, and the optional call covers a ref
	// that isn't set yet.
	const phoneSheetRef = useRef<BottomSheetHandle>(null);
	const emailSheetRef = useRef<BottomSheetHandle>(null);
	const phones = contact.phones.nodes;
	const emails = contact.emails.nodes;
	// Uses || so that an empty name is replaced too: the label then reads "Call Contact" instead
	// of "Call ".
	const name = contact.name || formatMessage(messages.contact);
	return (
		<View style={styles.buttons}>
			{phones.length > 0 ? (
				<>
					<IconButton
						name="phone"
						color="heading"
						accessibilityLabel={formatMessage(messages.call, { name })}
						onPress={() => phoneSheetRef.current?.open()}
					/>
					<PhoneOptionsSheet phoneNumbers={phones} phoneOptionsRef={phoneSheetRef} showSmsOption />
				</>
			) : null}
			{emails.length > 0 ? (
				<>
					<IconButton
						name="email"
						color="heading"
						accessibilityLabel={formatMessage(messages.email, { name })}
						onPress={() => emailSheetRef.current?.open()}
					/>
					<EmailOptionsSheet emails={emails} emailOptionsRef={emailSheetRef} />
				</>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	// The title above has a padding of its own.
	rows: { marginTop: -tokens["space-slim"], paddingBottom: tokens["space-small"] },
	buttons: { flexDirection: "row" },
}));

import { useIntl } from "react-intl";
import type { OnMyWayContact } from "@/components/AddressActions";
import { ActionItem, Text } from "@/tessaline";
import { messages } from "./messages";

interface ContactActionItemProps {
	contact: OnMyWayContact;
	onPress?: () => void;
}

/** A client or one of their contacts, with their role. */
export function ContactActionItem({ contact, onPress }: ContactActionItemProps) {
	const { formatMessage } = useIntl();
	const { id, name, role, isBillingContact } = contact;
	const isClient = !id;
	let label = "";
	if (isClient && isBillingContact) label = formatMessage(messages.primaryAndBillingContact);
	else if (isClient) label = formatMessage(messages.primaryContact);
	else if (isBillingContact) label = formatMessage(messages.billingContact);
	const description = role && label ? `${role} (${label})` : role || label;
	return (
		<ActionItem title={name} onPress={onPress} actionIcon="arrowRight">
			{description ? (
				<Text level="textSupporting" variation="subdued">
					{description}
				</Text>
			) : null}
		</ActionItem>
	);
}

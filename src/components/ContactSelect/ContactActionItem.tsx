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
	const kind = id
		? isBillingContact && messages.billingContact
		: isBillingContact
			? messages.primaryAndBillingContact
			: messages.primaryContact;
	const label = kind ? formatMessage(kind) : "";
	const line = role && label ? `${role} (${label})` : role || label;
	return (
		<ActionItem title={name} onPress={onPress} actionIcon="arrowRight">
			{line ? (
				<Text level="textSupporting" variation="subdued">
					{line}
				</Text>
			) : null}
		</ActionItem>
	);
}

import type { ListItemProps } from "@/components/List";
import type { ConversationsQuery } from "../../documents/inbox.generated";
import { ConversationRow, type ConversationRowProps } from "./ConversationRow";

export type ListedConversation = ConversationsQuery["conversations"]["edges"][number]["node"];

const getNewestMessage = ({ messages }: ListedConversation) => messages.nodes[0];

/** Sorts conversations by their newest text. Those without a text come last. */
export const sortConversationByLastSentAt = (
	conversations: readonly ListedConversation[],
): ListedConversation[] =>
	[...conversations].sort((a, b) => {
		const timeA = getNewestMessage(a)?.timestamp ?? "";
		const timeB = getNewestMessage(b)?.timestamp ?? "";
		if (timeA === timeB) return 0;
		return timeA < timeB ? 1 : -1;
	});

function hasPicture(conversation: ListedConversation): boolean {
	const message = getNewestMessage(conversation);
	if (message?.__typename !== "TextMessage") return false;
	if (message.images.length > 0) return true;
	return message.files.nodes.some(({ contentType }) =>
		contentType.toUpperCase().startsWith("IMAGE"),
	);
}

const renderRow = (rowProps: ConversationRowProps) => <ConversationRow {...rowProps} />;

/** The rows of the list, the newest text first. */
export function formatConversationArrayData(
	conversations: readonly ListedConversation[],
	unreadLabel: string,
	onPress: (id: string) => void,
): ListItemProps[] {
	return sortConversationByLastSentAt(conversations).map((conversation) => {
		const { id, with: contact, readFlag } = conversation;
		const newestMessage = getNewestMessage(conversation);
		const rowProps: ConversationRowProps = {
			// A contact without an id isn't a client.
			name: contact?.id ? (contact.name ?? "") : "",
			phoneNumber: contact?.phoneNumber.friendly ?? "",
			message: newestMessage?.content ?? "",
			timestamp: newestMessage?.timestamp,
			showImageIcon: hasPicture(conversation),
			hasFailed: newestMessage?.status === "FAILED",
			isUnread: !readFlag,
			unreadLabel,
		};
		return {
			id,
			content: { data: rowProps, render: renderRow },
			onPress: () => onPress(id),
		};
	});
}

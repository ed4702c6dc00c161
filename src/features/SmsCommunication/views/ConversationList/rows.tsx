import type { ListItemProps } from "@/components/List";
import type { ConversationsQuery } from "../../documents/inbox.generated";
import { ConversationRow } from "./ConversationRow";

export type ListedConversation = ConversationsQuery["conversations"]["edges"][number]["node"];

const newestOf = ({ messages }: ListedConversation) => messages.nodes[0];

/** Sorts conversations by their newest text. Those without a text come last. */
export const sortConversationByLastSentAt = (
	conversations: readonly ListedConversation[],
): ListedConversation[] =>
	[...conversations].sort((a, b) => {
		const [one, other] = [newestOf(a)?.timestamp ?? "", newestOf(b)?.timestamp ?? ""];
		return one === other ? 0 : one < other ? 1 : -1;
	});

function hasPicture(conversation: ListedConversation): boolean {
	const newest = newestOf(conversation);
	if (newest?.__typename !== "TextMessage") return false;
	return (
		newest.images.length > 0 ||
		newest.files.nodes.some(({ contentType }) => contentType.toUpperCase().startsWith("IMAGE"))
	);
}

export function formatConversationArrayData(
	conversations: readonly ListedConversation[],
	unreadLabel: string,
	onPress: (id: string) => void,
): ListItemProps[] {
	return sortConversationByLastSentAt(conversations).map((conversation) => {
		const { id, with: contact, readFlag } = conversation;
		const newest = newestOf(conversation);
		const data = {
			name: contact?.id ? (contact.name ?? "") : "",
			phoneNumber: contact?.phoneNumber.friendly ?? "",
			message: newest?.content ?? "",
			timestamp: newest?.timestamp,
			showImageIcon: hasPicture(conversation),
			hasFailed: newest?.status === "FAILED",
			isUnread: !readFlag,
			unreadLabel,
		};
		return {
			id,
			content: { data, render: renderRow },
			onPress: () => onPress(id),
		};
	});
}

const renderRow = (data: React.ComponentProps<typeof ConversationRow>) => (
	<ConversationRow {...data} />
);

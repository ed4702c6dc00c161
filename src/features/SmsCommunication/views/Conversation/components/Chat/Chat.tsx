import { useMemo, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ChatList, type ChatListHandle } from "@/components/ChatList";
import { Loading } from "@/components/LoadAndError";
import {
	ActivityIndicator,
	buildThemedStyles,
	Icon,
	PressableRow,
	useAnnounceChange,
} from "@/tessaline";
import type { useAiReceptionist } from "../../../../hooks/useAiReceptionist";
import type { InterimMessage } from "../../../../hooks/useInterimMessages";
import type { OutgoingMessage } from "../../../../hooks/useSendText";
import type { ServiceMessage } from "../../../../hooks/useSmsConversationData";
import { AiReceptionistToggleWrapper } from "./AiReceptionistToggle";
import { ChatBubble } from "./ChatBubble";
import { Composer, type ComposerProps } from "./Composer";
import { type ChatMessage, getFormattedMessageData } from "./chatMessages";
import { messages } from "./messages";

interface ChatProps extends ReturnType<typeof useAiReceptionist>, ComposerProps {
	/** Newest first. */
	convMessages: readonly ServiceMessage[];
	/** Newest first. */
	interimMessages: readonly InterimMessage[];
	/** Nothing has loaded yet. */
	isLoading: boolean;
	isLoadingEarlier: boolean;
	fetchMoreMessages: () => void;
}

const getMessageKey = ({ key }: ChatMessage) => key;
const renderMessage = (message: ChatMessage) => <ChatBubble message={message} />;

/** The newest text from the client, which screen readers announce when it arrives. */
function getAnnouncement(chatMessages: readonly ChatMessage[]): string {
	const newestInbound = chatMessages.findLast(({ direction }) => direction === "INBOUND");
	const announcement = [newestInbound?.senderName, newestInbound?.text].filter(Boolean).join(": ");
	// An empty text would count as unknown, and the client's first text wouldn't be announced.
	return announcement || " ";
}

/** The messages, and an input field. */
export function Chat({
	conversationId,
	convMessages,
	interimMessages,
	isLoading,
	isLoadingEarlier,
	fetchMoreMessages,
	onMyWayMessageTemplate,
	canSend,
	sendMessage,
	aiReceptionistSmsStateAvailable,
	aiReceptionistSmsStateStatus,
	toggleAiReceptionist,
}: ChatProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const listRef = useRef<ChatListHandle>(null);
	const [isScrolledAway, setIsScrolledAway] = useState(false);
	const chatMessages = useMemo(
		() => getFormattedMessageData(convMessages, interimMessages),
		[convMessages, interimMessages],
	);
	useAnnounceChange(isLoading ? undefined : getAnnouncement(chatMessages));

	const scrollToNewest = () => listRef.current?.scrollToNewest();
	function sendAndScroll(message: OutgoingMessage): Promise<boolean> {
		const sending = sendMessage(message);
		scrollToNewest();
		return sending;
	}

	return (
		<View style={styles.chat}>
			{aiReceptionistSmsStateAvailable ? (
				<AiReceptionistToggleWrapper
					initialValue={aiReceptionistSmsStateStatus}
					handleValueChange={toggleAiReceptionist}
				/>
			) : null}
			<View style={styles.messages}>
				<ChatList
					ref={listRef}
					messages={chatMessages}
					keyOf={getMessageKey}
					renderMessage={renderMessage}
					onNearOldest={fetchMoreMessages}
					onScrolledAwayChange={setIsScrolledAway}
					accessibilityLabel={formatMessage(messages.chatLabel)}
					header={
						isLoadingEarlier ? (
							<View style={styles.loadingEarlier}>
								<ActivityIndicator
									size="small"
									accessibilityLabel={formatMessage(messages.loadingEarlier)}
								/>
							</View>
						) : undefined
					}
				/>
				{isLoading ? <Loading /> : null}
				{isScrolledAway ? (
					<PressableRow
						accessibilityLabel={formatMessage(messages.scrollToBottom)}
						style={styles.scrollButton}
						onPress={scrollToNewest}
					>
						<Icon name="arrowDown" color="green" />
					</PressableRow>
				) : null}
			</View>
			<Composer
				conversationId={conversationId}
				onMyWayMessageTemplate={onMyWayMessageTemplate}
				canSend={canSend}
				sendMessage={sendAndScroll}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	chat: { flex: 1, backgroundColor: tokens["color-surface"] },
	messages: { flex: 1, paddingBottom: tokens["space-base"] },
	loadingEarlier: { paddingVertical: tokens["space-small"] },
	scrollButton: {
		position: "absolute",
		bottom: tokens["space-base"],
		alignSelf: "center",
		width: 40,
		height: 40,
		alignItems: "center",
		justifyContent: "center",
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-surface"],
		...tokens["shadow-high"],
	},
}));

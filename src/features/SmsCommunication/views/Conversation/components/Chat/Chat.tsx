import { useCallback, useMemo, useRef, useState } from "react";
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
import type { InterimMessage, OutgoingMessage } from "../../../../hooks/useSendText";
import type { ServiceMessage } from "../../../../hooks/useSmsConversationData";
import { AiReceptionistToggleWrapper } from "./AiReceptionistToggle";
import { ChatBubble } from "./ChatBubble";
import { Composer } from "./Composer";
import { type ChatMessage, getFormattedMessageData } from "./chatMessages";
import { messages } from "./messages";

interface ChatProps extends ReturnType<typeof useAiReceptionist> {
	conversationId: string;
	/** Both newest first. */
	convMessages: readonly ServiceMessage[];
	interimMessages: readonly InterimMessage[];
	/** Nothing has loaded yet. */
	isLoading: boolean;
	isLoadingEarlier: boolean;
	fetchMoreMessages: () => void;
	onMyWayMessageTemplate?: string;
	canSend: boolean;
	/** Resolves with true if the text couldn't be sent, and is back in the field. */
	sendMessage: (message: OutgoingMessage) => Promise<boolean>;
}

const keyOf = ({ key }: ChatMessage) => key;
const renderMessage = (message: ChatMessage) => <ChatBubble message={message} />;

/** What screen readers hear when a text arrives. Blank before the first one, which is announced as well. */
function heardOf(shown: readonly ChatMessage[]): string {
	const { senderName, text } = shown.findLast(({ direction }) => direction === "INBOUND") ?? {};
	return [senderName, text].filter(Boolean).join(": ") || " ";
}

/** The messages, and an input field. */
export function Chat({
	conversationId,
	convMessages,
	interimMessages,
	isLoadingEarlier,
	fetchMoreMessages,
	sendMessage,
	...props
}: ChatProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const list = useRef<ChatListHandle>(null);
	const [isAway, setIsAway] = useState(false);
	const shown = useMemo(
		() => getFormattedMessageData(convMessages, interimMessages),
		[convMessages, interimMessages],
	);
	useAnnounceChange(props.isLoading ? undefined : heardOf(shown));
	const showNewest = () => list.current?.scrollToNewest();
	const send = useCallback(
		(message: OutgoingMessage) => {
			const sending = sendMessage(message);
			list.current?.scrollToNewest();
			return sending;
		},
		[sendMessage],
	);
	return (
		<View style={styles.chat}>
			{props.aiReceptionistSmsStateAvailable ? (
				<AiReceptionistToggleWrapper
					initialValue={props.aiReceptionistSmsStateStatus}
					handleValueChange={props.toggleAiReceptionist}
				/>
			) : null}
			<View style={styles.messages}>
				<ChatList
					ref={list}
					messages={shown}
					keyOf={keyOf}
					renderMessage={renderMessage}
					onNearOldest={fetchMoreMessages}
					onScrolledAwayChange={setIsAway}
					accessibilityLabel={formatMessage(messages.chatLabel)}
					header={
						isLoadingEarlier ? (
							<View style={styles.earlier}>
								<ActivityIndicator
									size="small"
									accessibilityLabel={formatMessage(messages.loadingEarlier)}
								/>
							</View>
						) : undefined
					}
				/>
				{props.isLoading ? <Loading /> : null}
				{isAway ? (
					<PressableRow
						accessibilityLabel={formatMessage(messages.scrollToBottom)}
						style={styles.toNewest}
						onPress={showNewest}
					>
						<Icon name="arrowDown" color="green" />
					</PressableRow>
				) : null}
			</View>
			<Composer
				conversationId={conversationId}
				onMyWayMessageTemplate={props.onMyWayMessageTemplate}
				canSend={props.canSend}
				sendMessage={send}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	chat: { flex: 1, backgroundColor: tokens["color-surface"] },
	messages: { flex: 1, paddingBottom: tokens["space-base"] },
	earlier: { paddingVertical: tokens["space-small"] },
	toNewest: {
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

import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { commonMessages } from "@/intl";
import { Banner, EmptyState, KeyboardSpace } from "@/tessaline";
import { messages } from "../messages";
import { ChatBubblesList } from "./ChatBubblesList";
import { ChatInput } from "./ChatInput";
import type { ChatMessage } from "./chatMessage";
import { type PromptMessage, useTextChat } from "./useTextChat";

interface TextAIProps {
	conversationId: string;
	conversationHistory: readonly ChatMessage[];
	fetchHistory: () => Promise<unknown>;
	/** Whether the user needs help with the app itself. */
	isForSupport: boolean;
}

/** Unsent input by conversation id, kept while the chat is closed. */
const drafts = new Map<string, string>();

/** The text chat: the messages and an input field. */
export function TextAI(props: TextAIProps) {
	const { formatMessage } = useIntl();
	const {
		error,
		isUnreachable,
		restartSubscription,
		isLoading,
		awaitingResponse,
		sendPrompt,
		...chat
	} = useTextChat(props);
	const [input, setInput] = useState(drafts.get(props.conversationId) ?? "");
	drafts.set(props.conversationId, input);
	const sendMessage = useCallback(
		(prompt: PromptMessage) => {
			sendPrompt(prompt);
		},
		[sendPrompt],
	);
	return (
		<>
			{error ? (
				<Banner
					type="error"
					text={formatMessage(messages.genericErrorMessage)}
					action={{ label: formatMessage(commonMessages.tryAgain), onPress: restartSubscription }}
				/>
			) : null}
			{isUnreachable ? <Banner type="warning" text={formatMessage(messages.outOfReach)} /> : null}
			{chat.conversation.length ? (
				<ChatBubblesList {...chat} sendMessage={sendMessage} awaitingResponse={awaitingResponse} />
			) : (
				<View style={styles.empty}>
					<EmptyState
						icon="sparkles"
						description={formatMessage(
							props.isForSupport ? messages.emptySupportChat : messages.emptyChat,
						)}
					/>
				</View>
			)}
			<ChatInput
				input={input}
				setInput={setInput}
				isLoading={isLoading}
				awaitingResponse={awaitingResponse}
				handleSendMessage={() => {
					if (sendPrompt({ message: input })) setInput("");
				}}
			/>
			<KeyboardSpace />
		</>
	);
}

const styles = StyleSheet.create({ empty: { flex: 1 } });

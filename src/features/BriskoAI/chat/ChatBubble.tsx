import { memo } from "react";
import { View } from "react-native";
import { Announced, buildThemedStyles, Text } from "@/tessaline";
import { MessageType } from "../constants";
import { Explanation } from "../content/Explanation";
import { LoadingMessage } from "../content/LoadingMessage";
import { Markdown } from "../content/Markdown";
import { PartialResponseIndicator } from "../content/PartialResponseIndicator";
import { ResendButton, type ResendStatus } from "../content/ResendButton";
import { Visuals } from "../content/Visuals";
import { Feedback } from "../feedback/Feedback";
import { Followups } from "../support/Followups";
import type { ChatMessage } from "./chatMessage";
import type { PromptMessage } from "./useTextChat";

interface ChatBubbleProps {
	item: ChatMessage;
	resendStatus: ResendStatus;
	shouldSolicitFeedback: boolean;
	/** These three functions must be stable: otherwise every bubble rerenders with each piece of an answer. */
	sendMessage: (prompt: PromptMessage) => void;
	sendAgain: (requestId: string) => void;
	openLink: (target: string) => void;
}

/** One message of the text chat, with its extras such as follow-up questions. */
export const ChatBubble = memo(function ChatBubble({
	item,
	resendStatus,
	shouldSolicitFeedback,
	sendMessage,
	sendAgain,
	openLink,
}: ChatBubbleProps) {
	const styles = useStyles();
	const { type, text, error, requestId, explanation, footnotes = [], visuals = [] } = item;
	const resend = (
		<ResendButton resendStatus={resendStatus} retrySend={() => sendAgain(requestId)} />
	);
	if (type === MessageType.REQUEST)
		return (
			<View testID="MESSAGE_TEXT_AND_LINK_PREVIEW" style={styles.question}>
				<View testID="message-text-content" style={styles.bubble}>
					<Text>{text}</Text>
				</View>
				{error ? (
					<Announced style={styles.failure}>
						<Text variation="destructive" align="end">
							{error}
						</Text>
						{resend}
					</Announced>
				) : null}
			</View>
		);
	return (
		<View testID="MESSAGE_TEXT_AND_LINK_PREVIEW" style={styles.answer}>
			<View testID="message-text-content">
				{type === MessageType.LOADING ? <LoadingMessage /> : null}
				<Explanation body={explanation?.body} boilerplate={explanation?.boilerplate} />
				{type === MessageType.ERROR ? (
					<View style={styles.error}>
						<Text variation="destructive">{text}</Text>
					</View>
				) : (
					<Markdown content={text} onLinkPress={openLink} />
				)}
				{type === MessageType.PARTIAL_RESPONSE ? <PartialResponseIndicator /> : null}
				{footnotes.length ? (
					<View testID="footnote" style={styles.footnotes}>
						<Text level="textSupporting" variation="subdued" italic>
							{footnotes.join(" ")}
						</Text>
					</View>
				) : null}
				<Visuals visuals={visuals} />
				<View style={styles.resend}>{resend}</View>
			</View>
			<Followups currentMessage={item} sendMessage={sendMessage} />
			{shouldSolicitFeedback ? <Feedback requestId={requestId} /> : null}
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	question: {
		alignItems: "flex-end",
		paddingVertical: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
	},
	bubble: {
		maxWidth: "88%",
		paddingVertical: tokens["space-slim"],
		paddingHorizontal: tokens["space-base"],
		borderRadius: tokens["radius-large"],
		backgroundColor: tokens["color-teal--lightest"],
	},
	failure: {
		alignItems: "flex-end",
		gap: tokens["space-small"],
		marginTop: tokens["space-small"],
	},
	answer: { paddingTop: tokens["space-base"], paddingHorizontal: tokens["space-base"] },
	error: { marginBottom: tokens["space-slim"] },
	resend: { alignItems: "flex-start" },
	footnotes: { marginBottom: tokens["space-slim"] },
}));

import { useCallback, useEffect, useMemo } from "react";
import { ChatList } from "@/components/ChatList";
import { useScreenRights } from "@/hooks/useScreenRights";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { announce } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { MessageType } from "../constants";
import { openLink } from "../content/openLink";
import type { ResendStatus } from "../content/ResendButton";
import { ChatBubble } from "./ChatBubble";
import type { ChatMessage } from "./chatMessage";
import type { PromptMessage, useTextChat } from "./useTextChat";

type ChatBubblesListProps = Pick<
	ReturnType<typeof useTextChat>,
	"conversation" | "resendableRequestId" | "lastQuestionId" | "sendAgain" | "awaitingResponse"
> & { sendMessage: (prompt: PromptMessage) => void };

const getMessageKey = ({ _id }: ChatMessage) => _id;

/** The first answer isn't rated: the user has nothing yet to compare it with. */
const findFirstTextAnswer = (messages: readonly ChatMessage[]) =>
	messages.find(({ type, source }) => type === MessageType.RESPONSE && source === "TEXT");

/** An answer's words, without its links' addresses and its signs for emphasis. */
const toSpokenText = (markdown: string) =>
	markdown.replace(/!?\[([^\]]*)\]\([^)]*\)/g, "$1").replace(/[*#`]+/g, "");

export function ChatBubblesList({
	conversation,
	resendableRequestId,
	lastQuestionId,
	sendMessage,
	sendAgain,
	awaitingResponse,
}: ChatBubblesListProps) {
	const { setActiveState } = useBriskoAIView();
	const { mayOpen } = useScreenRights();
	const latestLinkActionsRef = useLatest({
		leaveChat: () => setActiveState({ active: false }),
		mayOpen,
	});
	const openAnswerLink = useCallback(
		(target: string) => openLink(target, latestLinkActionsRef.current),
		[],
	);
	const unratedAnswerId = useMemo(() => findFirstTextAnswer(conversation)?._id, [conversation]);

	const renderMessage = useCallback(
		(item: ChatMessage) => {
			const isResendableError =
				item.type === MessageType.ERROR && item.requestId === resendableRequestId;
			const canResend = item.error || isResendableError;
			const resendStatus: ResendStatus = awaitingResponse ? "IS_RESENDING" : "CAN_BE_RESENT";
			return (
				<ChatBubble
					item={item}
					resendStatus={canResend ? resendStatus : "CANNOT_BE_RESENT"}
					shouldSolicitFeedback={item.type === MessageType.RESPONSE && item._id !== unratedAnswerId}
					sendMessage={sendMessage}
					sendAgain={sendAgain}
					openLink={openAnswerLink}
				/>
			);
		},
		[
			resendableRequestId,
			awaitingResponse,
			unratedAnswerId,
			sendMessage,
			sendAgain,
			openAnswerLink,
		],
	);
	const lastMessage = conversation.at(-1);
	const isAnswered =
		lastMessage?.type === MessageType.RESPONSE || lastMessage?.type === MessageType.ERROR;
	// What was answered before the chat opened isn't announced.
	const answerToAnnounce =
		lastQuestionId && isAnswered ? toSpokenText(lastMessage.text) : undefined;
	useEffect(() => {
		if (answerToAnnounce) announce(answerToAnnounce);
	}, [answerToAnnounce]);
	return (
		<ChatList
			messages={conversation}
			keyOf={getMessageKey}
			renderMessage={renderMessage}
			topMessageKey={lastQuestionId}
		/>
	);
}

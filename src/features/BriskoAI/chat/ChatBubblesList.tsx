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
	"conversation" | "resendable" | "asked" | "sendAgain" | "awaitingResponse"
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
	resendable,
	asked,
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
			const canResend =
				item.error || (item.type === MessageType.ERROR && item.requestId === resendable);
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
		[resendable, awaitingResponse, unratedAnswerId, sendMessage, sendAgain, openAnswerLink],
	);
	const lastMessage = conversation.at(-1);
	const isAnswered =
		lastMessage?.type === MessageType.RESPONSE || lastMessage?.type === MessageType.ERROR;
	const answerToAnnounce = asked && isAnswered ? toSpokenText(lastMessage.text) : undefined;
	useEffect(() => {
		if (answerToAnnounce) announce(answerToAnnounce);
	}, [answerToAnnounce]);
	return (
		<ChatList
			messages={conversation}
			keyOf={getMessageKey}
			renderMessage={renderMessage}
			topMessageKey={asked}
		/>
	);
}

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

const keyOf = ({ _id }: ChatMessage) => _id;

/** The first answer isn't rated: the user has nothing yet to compare it with. */
const firstTextAnswer = (items: readonly ChatMessage[]) =>
	items.find(({ type, source }) => type === MessageType.RESPONSE && source === "TEXT");

/** An answer's words, without its links' addresses and its signs for emphasis. */
const spoken = (markdown: string) =>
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
	const ways = useLatest({ leaveChat: () => setActiveState({ active: false }), mayOpen });
	const follow = useCallback((target: string) => openLink(target, ways.current), []);
	const unrated = useMemo(() => firstTextAnswer(conversation)?._id, [conversation]);

	const renderMessage = useCallback(
		(item: ChatMessage) => {
			const canResend =
				item.error || (item.type === MessageType.ERROR && item.requestId === resendable);
			const status: ResendStatus = awaitingResponse ? "IS_RESENDING" : "CAN_BE_RESENT";
			return (
				<ChatBubble
					item={item}
					resendStatus={canResend ? status : "CANNOT_BE_RESENT"}
					shouldSolicitFeedback={item.type === MessageType.RESPONSE && item._id !== unrated}
					sendMessage={sendMessage}
					sendAgain={sendAgain}
					openLink={follow}
				/>
			);
		},
		[resendable, awaitingResponse, unrated, sendMessage, sendAgain, follow],
	);
	const last = conversation.at(-1);
	const isAnswered = last?.type === MessageType.RESPONSE || last?.type === MessageType.ERROR;
	const answer = asked && isAnswered ? spoken(last.text) : undefined;
	useEffect(() => {
		if (answer) announce(answer);
	}, [answer]);
	return (
		<ChatList
			messages={conversation}
			keyOf={keyOf}
			renderMessage={renderMessage}
			topMessageKey={asked}
		/>
	);
}

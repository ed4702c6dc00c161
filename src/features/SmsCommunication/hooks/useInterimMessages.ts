import { useEffect, useMemo } from "react";
import { unconfirmedTexts } from "./unconfirmedTexts";
import { useSessionList } from "./useSessionList";

/** "sent": the service has accepted the text. "unclear": it may have. */
export type TextOutcome = "sent" | "failed" | "unclear";

/** A text that the service's own copy hasn't replaced yet. */
export interface InterimMessage {
	/** Created on the phone. The service's copy has it as its `clientGeneratedId`. */
	_id: string;
	text: string;
	/** By the service's clock, in milliseconds. */
	createdAt: number;
	senderName: string;
	/** Their local URLs. */
	pictures: readonly string[];
	state: "sending" | TextOutcome;
	/** Why the service has refused it. */
	refusal?: string;
}

/** The texts that were sent from this phone, newest first, until the service's copies have arrived. */
export function useInterimMessages(conversationId: string, arrivedIds: ReadonlySet<string>) {
	const { entries: allMessages, changeEntries: changeMessages } = useSessionList<InterimMessage>(
		`texts ${conversationId}`,
	);

	useEffect(() => {
		const arrivedMessages = allMessages.filter(({ _id }) => arrivedIds.has(_id));
		if (arrivedMessages.length === 0) return;
		for (const { _id } of arrivedMessages) unconfirmedTexts.remove(conversationId, _id);
		changeMessages((messages) => messages.filter(({ _id }) => !arrivedIds.has(_id)));
	}, [conversationId, allMessages, arrivedIds, changeMessages]);
	// Filtered here as well, since the effect comes only after a render, which would show both copies.
	const interimMessages = useMemo(
		() => allMessages.filter(({ _id }) => !arrivedIds.has(_id)),
		[allMessages, arrivedIds],
	);

	function addMessage(message: InterimMessage): void {
		const { _id: id, text } = message;
		changeMessages((messages) => [message, ...messages]);
		if (text) unconfirmedTexts.add(conversationId, { id, text, sentAt: Date.now() });
	}

	function setOutcome(id: string, outcome: TextOutcome, refusal?: string): void {
		changeMessages((messages) =>
			messages.map((message) =>
				message._id === id ? { ...message, state: outcome, refusal } : message,
			),
		);
		if (outcome !== "unclear") unconfirmedTexts.remove(conversationId, id);
	}
	return { interimMessages, addMessage, setOutcome };
}

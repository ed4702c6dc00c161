import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { mayBeCarriedOut, saveOutcomeOf, sendOnce } from "@/graphql/submit";
import { randomUUID } from "@/platform/uuid";
import type { FileUpload } from "@/providers/FileUpload";
import { useUserContext } from "@/providers/User";
import { recordEvent, SMS_SENT } from "@/utils/analytics";
import { serviceNow } from "@/utils/network";
import { SEND_MESSAGE_MUTATION } from "../documents/chat";
import type { SendMessageMutationVariables } from "../documents/chat.generated";
import { hasTextArrived } from "./hasTextArrived";
import { unconfirmedTexts } from "./unconfirmedTexts";
import { useSessionList } from "./useSessionList";

/** "sent": the service has accepted the text. "unclear": it may have. */
export type TextOutcome = "sent" | "failed" | "unclear";

/** A text that the service's own copy hasn't replaced yet. */
export interface InterimMessage {
	/** Created on the phone. The service's copy has it as its `clientGeneratedId`. */
	_id: string;
	text: string;
	createdAt: number;
	senderName: string;
	/** Their local URLs. */
	pictures: readonly string[];
	state: "sending" | TextOutcome;
	/** Why the service has refused it. */
	refusal?: string;
}

export interface OutgoingMessage {
	text: string;
	attachments: readonly FileUpload[];
}

interface SendResult {
	isAccepted: boolean;
	refusal?: string;
}

async function requestSending(
	apollo: ApolloClient,
	variables: SendMessageMutationVariables,
): Promise<SendResult> {
	const { data } = await apollo.mutate({
		mutation: SEND_MESSAGE_MUTATION,
		variables,
		// The chat shows the subscription's copy instead.
		fetchPolicy: "no-cache",
	});
	const userErrors = data?.sendSms?.userErrors;
	return { isAccepted: userErrors?.length === 0, refusal: userErrors?.[0]?.message };
}

const trackSentText = () =>
	recordEvent({
		name: SMS_SENT,
		customAttributes: {
			interaction: "Sent an Open Text Message",
			source: "Message Center",
		},
		sendToAmplitude: true,
	});

/** Sends texts, and holds them until the service's copies arrive. */
export function useSendText(conversationId: string, recipient: string | undefined) {
	const apollo = useApolloClient();
	const { user } = useUserContext();
	const {
		entries: interimMessages,
		changeEntries: changeInterimMessages,
		readEntries: readInterimMessages,
	} = useSessionList<InterimMessage>(`texts ${conversationId}`);

	const sendMessage = useCallback(
		async ({ text, attachments }: OutgoingMessage): Promise<TextOutcome> => {
			if (!recipient) return "failed";
			const _id = randomUUID();
			const message: InterimMessage = {
				_id,
				text,
				createdAt: serviceNow().getTime(),
				senderName: user.name,
				pictures: attachments.map(({ sourcePath }) => sourcePath),
				state: "sending",
			};
			/** A failure that comes later doesn't change the outcome. */
			let hasOutcome = false;

			const updateState = (state: TextOutcome, refusal?: string) =>
				changeInterimMessages((messages) =>
					messages.map((other) => (other._id === _id ? { ...other, state, refusal } : other)),
				);

			const endWith = (outcome: TextOutcome, refusal?: string): TextOutcome => {
				hasOutcome = true;
				updateState(outcome, refusal);
				if (outcome !== "unclear") unconfirmedTexts.remove(conversationId, _id);
				return outcome;
			};

			const send = async (): Promise<SendResult> => {
				try {
					return await requestSending(apollo, {
						message: text,
						recipient,
						clientGeneratedId: _id,
						imageIds: attachments.flatMap(({ newBlobId }) => newBlobId ?? []),
					});
				} catch (error) {
					// Shown before the long search for the text, so that the user doesn't write it again.
					if (mayBeCarriedOut(error) && !hasOutcome) updateState("unclear");
					throw error;
				}
			};

			const findResult = async (): Promise<SendResult | undefined> => {
				const hasArrived = await hasTextArrived(apollo, conversationId, _id);
				return hasArrived ? { isAccepted: true } : undefined;
			};

			changeInterimMessages((messages) => [message, ...messages]);
			if (text) unconfirmedTexts.add(conversationId, { id: _id, text, sentAt: Date.now() });
			trackSentText();
			try {
				const { isAccepted, refusal } = await sendOnce(send, findResult);
				return endWith(isAccepted ? "sent" : "failed", refusal);
			} catch (error) {
				return endWith(saveOutcomeOf(error) === "unconfirmed" ? "unclear" : "failed");
			}
		},
		[apollo, conversationId, recipient, user.name, changeInterimMessages],
	);

	/** Removes the texts whose copies have arrived from the service. */
	const removeArrived = useCallback(
		(arrivedIds: ReadonlySet<string>) => {
			const arrivedMessages = readInterimMessages().filter(({ _id }) => arrivedIds.has(_id));
			if (arrivedMessages.length === 0) return;
			for (const { _id } of arrivedMessages) unconfirmedTexts.remove(conversationId, _id);
			changeInterimMessages((messages) => messages.filter(({ _id }) => !arrivedIds.has(_id)));
		},
		[conversationId, changeInterimMessages, readInterimMessages],
	);
	return { interimMessages, sendMessage, removeArrived };
}

import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { randomUUID } from "@/platform/uuid";
import type { FileUpload } from "@/providers/FileUpload";
import { useUserContext } from "@/providers/User";
import { recordEvent, SMS_SENT } from "@/utils/analytics";
import { serviceNow } from "@/utils/network";
import { SEND_MESSAGE_MUTATION } from "../documents/chat";
import { useKept } from "./useKept";

/** A text that the service's own copy hasn't replaced yet. */
export interface InterimMessage {
	/** Made on the phone; the service's copy carries it too. */
	_id: string;
	text: string;
	createdAt: number;
	senderName: string;
	/** Where the phone has them. */
	pictures: readonly string[];
	/** "sent": the service has taken it, and its copy is on the way. */
	state: "sending" | "sent" | "failed";
}

export interface OutgoingMessage {
	text: string;
	attachments?: readonly FileUpload[];
}

export function useSendText(conversationId: string, recipient: string | undefined) {
	const apollo = useApolloClient();
	const { user } = useUserContext();
	const [interimMessages, change] = useKept<InterimMessage>(`texts ${conversationId}`);

	/** Whether it was sent. */
	const sendMessage = useCallback(
		async ({ text, attachments }: OutgoingMessage) => {
			if (!recipient) return false;
			const _id = randomUUID();
			const message: InterimMessage = {
				_id,
				text,
				createdAt: +serviceNow(),
				senderName: user.name,
				pictures: attachments?.map(({ sourcePath }) => sourcePath) ?? [],
				state: "sending",
			};
			const end = (state: InterimMessage["state"]) =>
				change((all) => all.map((one) => (one._id === _id ? { ...one, state } : one)));
			change((all) => [message, ...all]);
			recordEvent({
				name: SMS_SENT,
				customAttributes: {
					interaction: "Sent an Open Text Message",
					source: "Message Center",
				},
				sendToAmplitude: true,
			});
			try {
				const { data } = await apollo.mutate({
					mutation: SEND_MESSAGE_MUTATION,
					variables: {
						message: text,
						recipient,
						clientGeneratedId: _id,
						imageIds: attachments?.flatMap(({ newBlobId }) => newBlobId ?? []),
					},
					// Its live copy is the one that counts.
					fetchPolicy: "no-cache",
				});
				const isSent = data?.sendSms?.userErrors.length === 0;
				end(isSent ? "sent" : "failed");
				return isSent;
			} catch {
				end("failed");
				return false;
			}
		},
		[apollo, recipient, user.name, change],
	);

	/** Those that the service's copies have replaced go. */
	const retire = useCallback(
		(arrived: ReadonlySet<string>) =>
			change((all) => {
				const left = all.filter(({ _id }) => !arrived.has(_id));
				return left.length < all.length ? left : all;
			}),
		[change],
	);
	return { interimMessages, sendMessage, retire };
}

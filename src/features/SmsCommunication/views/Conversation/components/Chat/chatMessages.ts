import { startOfDay } from "date-fns";
import type { InterimMessage } from "../../../../hooks/useInterimMessages";
import type { ServiceMessage } from "../../../../hooks/useSmsConversationData";

interface PictureCopy {
	url: string;
	/** In pixels. Only the service's copies have it. */
	width?: number | null;
}

/** A picture in several sizes. One that is being sent has only the large copy, from the phone. */
export interface ChatPicture {
	thumbnail?: PictureCopy | null;
	small?: PictureCopy | null;
	medium?: PictureCopy | null;
	large?: PictureCopy | null;
}

/** A message as the chat shows it. */
export interface ChatMessage {
	/** Stays the same from "Send" until the service's copy arrives, so that the bubble keeps its place. */
	key: string;
	text: string;
	/** In milliseconds. */
	createdAt: number;
	direction: ServiceMessage["direction"];
	senderName: string;
	/** The URL of its main picture. */
	image?: string;
	images?: readonly ChatPicture[];
	/** The URL of its video. */
	video?: string;
	linkableWorkObject?: ServiceMessage["linkableWorkObject"];
	/** "unclear": it is unknown whether it was sent. */
	state: "sending" | "sent" | "failed" | "unclear";
	/** Why the service has refused it. */
	refusal?: string;
	isAiReceptionist: boolean;
	/** Whether it is the newest of its time block. */
	showTimestamp: boolean;
	/** Whether it is the first of several from the same sender. */
	showSPSenderName: boolean;
}

/** A message before it is known which ones are shown around it. */
type UngroupedMessage = Omit<ChatMessage, "showTimestamp" | "showSPSenderName">;

function getSenderName(message: ServiceMessage): string {
	const isInbound = message.direction === "INBOUND";
	const contact = isInbound ? message.externalContactObject : message.internalContactObject;
	if (contact && "clientName" in contact) return contact.clientName;
	if (contact && "assistantName" in contact) return contact.assistantName;
	if (contact && "name" in contact) return contact.name.full;
	return isInbound ? "" : "Brisko";
}

function isFromAiReceptionist({ direction, internalContactObject }: ServiceMessage): boolean {
	if (direction !== "OUTBOUND" || !internalContactObject) return false;
	return "assistantName" in internalContactObject;
}

function getMedia(message: ServiceMessage): Pick<UngroupedMessage, "image" | "images" | "video"> {
	// E-mails have none.
	if (!("images" in message)) return {};
	const { images, files } = message;
	const file = files.nodes[0];
	const fileType = file?.contentType.toUpperCase() ?? "";
	return {
		image: fileType.startsWith("IMAGE") ? file?.url : images[0]?.large?.url,
		images,
		video: fileType.startsWith("VIDEO") ? file?.url : undefined,
	};
}

const formatServiceMessage = (message: ServiceMessage): UngroupedMessage => ({
	key: message.clientGeneratedId ?? message.id,
	text: message.content ?? "",
	createdAt: Date.parse(message.timestamp),
	direction: message.direction,
	senderName: getSenderName(message),
	...getMedia(message),
	linkableWorkObject: message.linkableWorkObject,
	state: message.status === "FAILED" ? "failed" : "sent",
	isAiReceptionist: isFromAiReceptionist(message),
});

const formatInterimMessage = (message: InterimMessage): UngroupedMessage => ({
	key: message._id,
	text: message.text,
	createdAt: message.createdAt,
	direction: "OUTBOUND",
	senderName: message.senderName,
	image: message.pictures[0],
	images: message.pictures.map((url) => ({ large: { url } })),
	// One that the service has accepted looks as if it were being sent until the service's copy arrives.
	state: message.state === "sent" ? "sending" : message.state,
	refusal: message.refusal,
	isAiReceptionist: false,
});

const MAX_BLOCK_MS = 5 * 60_000;

/** A time block starts five minutes before its newest message, but not before midnight. */
const getBlockGroupStartTime = (newestTime: number): number =>
	Math.max(newestTime - MAX_BLOCK_MS, startOfDay(newestTime).getTime());

/** Cached by source: an unchanged message stays the same object, and isn't rerendered. */
const formattedMessages = new WeakMap<ServiceMessage | InterimMessage, ChatMessage>();

/** The messages of the service and the phone, oldest first, with their visible names and times. */
export function getFormattedMessageData(
	serviceMessages: readonly ServiceMessage[],
	interimMessages: readonly InterimMessage[],
): ChatMessage[] {
	const newestFirst = [
		...interimMessages.map((source) => ({
			source,
			message: formattedMessages.get(source) ?? formatInterimMessage(source),
		})),
		...serviceMessages.map((source) => ({
			source,
			message: formattedMessages.get(source) ?? formatServiceMessage(source),
		})),
	].sort((a, b) => b.message.createdAt - a.message.createdAt);

	let blockStart = Number.POSITIVE_INFINITY;
	const chatMessages = newestFirst.map(({ source, message }, index): ChatMessage => {
		const showTimestamp = message.createdAt <= blockStart;
		if (showTimestamp) blockStart = getBlockGroupStartTime(message.createdAt);
		const olderMessage = newestFirst[index + 1]?.message;
		const isOlderInBlock = olderMessage !== undefined && olderMessage.createdAt > blockStart;
		const showSPSenderName = !isOlderInBlock || olderMessage.senderName !== message.senderName;

		const cachedMessage = formattedMessages.get(source);
		const isUnchanged =
			cachedMessage?.showTimestamp === showTimestamp &&
			cachedMessage.showSPSenderName === showSPSenderName;
		if (isUnchanged) return cachedMessage;
		const chatMessage = { ...message, showTimestamp, showSPSenderName };
		formattedMessages.set(source, chatMessage);
		return chatMessage;
	});
	return chatMessages.reverse();
}

import type { InterimMessage } from "../../../../hooks/useSendText";
import type { ServiceMessage } from "../../../../hooks/useSmsConversationData";

type ImageVariants = Extract<ServiceMessage, { images: unknown }>["images"][number];
export type ImageRecord = Partial<ImageVariants>;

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
	images?: readonly ImageRecord[];
	video?: string;
	linkableWorkObject?: ServiceMessage["linkableWorkObject"];
	hasFailed: boolean;
	/** Why the service has refused it. */
	refusal?: string;
	/** It is unknown whether it was sent. */
	isUnclear?: boolean;
	isSending: boolean;
	isAiReceptionist: boolean;
	/** Whether it is the newest of its time block. */
	showTimestamp: boolean;
	/** Whether it is the first of several from the same sender. */
	showSPSenderName: boolean;
}

type Bare = Omit<ChatMessage, "showTimestamp" | "showSPSenderName">;

function senderOf(message: ServiceMessage): string {
	const isInbound = message.direction === "INBOUND";
	const contact = isInbound ? message.externalContactObject : message.internalContactObject;
	if (contact && "clientName" in contact) return contact.clientName;
	if (contact && "assistantName" in contact) return contact.assistantName;
	if (contact && "name" in contact) return contact.name.full;
	return isInbound ? "" : "Brisko";
}

function mediaOf(message: ServiceMessage): Pick<Bare, "image" | "images" | "video"> {
	if (!("images" in message)) return {};
	const [file] = message.files.nodes;
	const isA = (kind: string) => file?.contentType.toUpperCase().startsWith(kind);
	return {
		image: isA("IMAGE") ? file?.url : message.images[0]?.large?.url,
		images: message.images,
		video: isA("VIDEO") ? file?.url : undefined,
	};
}

const fromService = (message: ServiceMessage): Bare => ({
	key: message.clientGeneratedId ?? message.id,
	text: message.content ?? "",
	createdAt: Date.parse(message.timestamp),
	direction: message.direction,
	senderName: senderOf(message),
	...mediaOf(message),
	linkableWorkObject: message.linkableWorkObject,
	hasFailed: message.status === "FAILED",
	isSending: false,
	isAiReceptionist:
		message.direction === "OUTBOUND" &&
		Boolean(message.internalContactObject && "assistantName" in message.internalContactObject),
});

const fromPhone = (message: InterimMessage): Bare => ({
	key: message._id,
	text: message.text,
	createdAt: message.createdAt,
	direction: "OUTBOUND",
	senderName: message.senderName,
	image: message.pictures[0],
	images: message.pictures.map((url) => ({ large: { url } as ImageVariants["large"] })),
	hasFailed: message.state === "failed",
	refusal: message.refusal,
	isUnclear: message.state === "unclear",
	isSending: message.state === "sending" || message.state === "sent",
	isAiReceptionist: false,
});

/** A time block starts five minutes before its newest message, but not before midnight. */
function getBlockGroupStartTime(time: number): number {
	const start = new Date(time - 5 * 60_000);
	return start.getDate() === new Date(time).getDate()
		? +start
		: new Date(time).setHours(0, 0, 0, 0);
}

/** Cached by source: an unchanged message stays the same object, and isn't rerendered. */
const made = new WeakMap<ServiceMessage | InterimMessage, ChatMessage>();

/** The messages of the service and the phone, oldest first, with their visible names and times. */
export function getFormattedMessageData(
	sent: readonly ServiceMessage[],
	underWay: readonly InterimMessage[],
): ChatMessage[] {
	const all = [
		...underWay.map((source) => ({ source, bare: made.get(source) ?? fromPhone(source) })),
		...sent.map((source) => ({ source, bare: made.get(source) ?? fromService(source) })),
	].sort((a, b) => b.bare.createdAt - a.bare.createdAt);

	let blockStart: number | undefined;
	const formatted = all.map(({ source, bare }, at) => {
		const showTimestamp = blockStart === undefined || bare.createdAt <= blockStart;
		if (showTimestamp) blockStart = getBlockGroupStartTime(bare.createdAt);
		const older = all[at + 1]?.bare;
		const showSPSenderName =
			older?.senderName !== bare.senderName || older.createdAt <= (blockStart ?? 0);
		const known = made.get(source);
		if (known?.showTimestamp === showTimestamp && known.showSPSenderName === showSPSenderName)
			return known;
		const message = { ...bare, showTimestamp, showSPSenderName };
		made.set(source, message);
		return message;
	});
	return formatted.reverse();
}

import { isRecord } from "@/utils/typeGuards";
import type { RealtimeMessage } from "../events";

interface Item {
	id: string;
	type: string;
	role?: string;
	name?: string;
	call_id?: string;
	output?: string;
}

export interface StoredItem {
	clientCreatedAt: string;
	content: {
		userMessage?: { content: string };
		assistantMessage?: { content: string };
		toolCall?: { name: string; arguments: string; callId: string };
		toolResult?: { callId: string; output: string };
		error?: { message: string };
		initMessage?: true;
	};
}

const isItem = (value: unknown): value is Item =>
	isRecord(value) && typeof value.id === "string" && typeof value.type === "string";

const transcribed = [
	"conversation.item.input_audio_transcription.completed",
	"response.audio_transcript.done",
];

/** For a call cut off by a lost connection: without a result, the next conversation wouldn't know of it. */
const UNKNOWN_OUTCOME = JSON.stringify({
	error: "It may have been done; look it up before doing it again",
});

/**
 * Records a conversation. The service says for each item which one it follows, but its events may arrive in any
 * order. So every item keeps its place, even those that are never stored.
 */
export class ConversationTracker {
	/** The ids of all items, in the order of the conversation. */
	private order: string[] = [];
	private readonly items = new Map<string, Item & { createdAt: number }>();
	private readonly transcripts = new Map<string, string>();
	private readonly functionCallArguments = new Map<string, string>();
	private readonly errors: { error: unknown; createdAt: number }[] = [];

	constructor(private readonly isHistoric: (id: string) => boolean) {}

	handleMessage(message: RealtimeMessage): void {
		const { type, item_id: id } = message;
		if (type === "error" && "error" in message) {
			this.errors.push({ error: message.error, createdAt: Date.now() });
		} else if (type === "conversation.item.created" && isItem(message.item)) {
			this.recordItem(message.item, message.previous_item_id);
		} else if (typeof id !== "string") {
			return;
		} else if (transcribed.includes(type) && typeof message.transcript === "string") {
			this.transcripts.set(id, message.transcript);
		} else if (
			type === "response.function_call_arguments.done" &&
			typeof message.arguments === "string"
		) {
			this.functionCallArguments.set(id, message.arguments);
		}
	}

	private recordItem(item: Item, previousId: unknown): void {
		const others = this.order.filter((id) => id !== item.id);
		// An item whose predecessor is unknown goes last.
		const previous = typeof previousId === "string" ? others.indexOf(previousId) : -1;
		const at = previous < 0 ? others.length : previous + 1;
		this.order = [...others.slice(0, at), item.id, ...others.slice(at)];
		if (!this.isHistoric(item.id)) this.items.set(item.id, { ...item, createdAt: Date.now() });
	}

	/** The items worth storing, in the order of the conversation, with errors where they occurred. */
	toGraphQL(): StoredItem[] {
		const answered = new Set(
			[...this.items.values()].map(
				({ type, call_id: callId }) => type === "function_call_output" && callId,
			),
		);
		const said = this.order.flatMap((id) => {
			const item = this.items.get(id);
			const content = item && this.contentOf(item);
			if (!item || !content) return [];
			const { createdAt } = item;
			const callId = content.toolCall?.callId;
			return callId === undefined || answered.has(callId)
				? [{ content, createdAt }]
				: [
						{ content, createdAt },
						{ content: { toolResult: { callId, output: UNKNOWN_OUTCOME } }, createdAt },
					];
		});
		const failed = this.errors.map(({ error, createdAt }) => ({
			content: { error: { message: JSON.stringify(error ?? {}) } },
			createdAt,
		}));
		/** The index of the item before an error; -1 if the error came before the conversation. */
		const placeOf = (time: number) => {
			if (time < (said[0]?.createdAt ?? 0)) return -1;
			const next = said.findIndex(({ createdAt }, at) => at > 0 && createdAt >= time);
			return next < 0 ? said.length - 1 : next - 1;
		};
		const all = said.length
			? said.flatMap((item, at) => [
					item,
					...failed.filter(({ createdAt }) => placeOf(createdAt) === at),
				])
			: failed;
		return all.map(({ content, createdAt }) => ({
			clientCreatedAt: new Date(createdAt).toISOString(),
			content,
		}));
	}

	private contentOf(item: Item): StoredItem["content"] | undefined {
		const { id, type, role, name = "", call_id: callId = "", output = "" } = item;
		const transcript = this.transcripts.get(id);
		if (type === "function_call") {
			const given = this.functionCallArguments.get(id) ?? "";
			return { toolCall: { name, arguments: given, callId } };
		}
		if (type === "function_call_output") return { toolResult: { callId, output } };
		if (type !== "message" || !transcript) return undefined;
		if (role === "user") return { userMessage: { content: transcript } };
		return role === "assistant" ? { assistantMessage: { content: transcript } } : undefined;
	}
}

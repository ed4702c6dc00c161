import { randomUUID } from "node:crypto";
import type { Fields } from "../../../core/types";

/** What the user says in a test, and the tool call that it leads to. */
export interface SpokenWords {
	text: string;
	call?: { name: string; arguments: Fields };
}

const RESPONSE_DELAY_MS = 40;
/** How long the assistant's voice is heard. */
const SPEAKING_MS = 400;

const newId = (kind: string) => `${kind}_${randomUUID().replaceAll("-", "").slice(0, 20)}`;

/** The voice model's answer to a request for one, or to the result of the tool that was called last. */
function answerTo(request: Fields | undefined, toolResult: string | undefined): string {
	const [, wordsToRepeat] =
		/Say exactly the following - '(.+)'/.exec(request?.instructions ?? "") ?? [];
	if (wordsToRepeat) return wordsToRepeat;
	const prompt = request?.input?.[0]?.content?.[0]?.text;
	if (prompt) return `About that: ${prompt}`;
	if (toolResult === undefined) return "Sure.";
	const { ok, error } = JSON.parse(toolResult);
	return error || ok === false ? `That didn't work. ${error ?? ""}`.trim() : "There you go.";
}

/**
 * Simulates the voice service: it greets, gets what the user says in a test, calls tools and continues with
 * their results. The caller provides the transport: a real call, or two functions in a test.
 */
export class SpokenConversation {
	/** All events from the app, oldest first. */
	readonly receivedEvents: Fields[] = [];
	private lastItemId: string | null = null;
	private lastToolResult?: string;
	private isAnswering = false;
	private readonly timers = new Set<NodeJS.Timeout>();

	constructor(private readonly sendEvent: (event: Fields) => void) {}

	begin(): void {
		this.sendEvent({ type: "session.created", session: { id: newId("sess") } });
	}

	end(): void {
		for (const timer of this.timers) clearTimeout(timer);
		this.timers.clear();
	}

	receiveEvent(event: Fields): void {
		this.receivedEvents.push(event);
		if (event.type === "session.update") this.sendEvent({ type: "session.updated" });
		if (event.type === "conversation.item.create") {
			if (event.item.type === "function_call_output") this.lastToolResult = event.item.output;
			this.addItem({ id: newId("item"), ...event.item });
		}
		if (event.type === "response.create") this.answer(event.response);
	}

	/** The user speaks. During an answer this interrupts it. */
	say({ text, call }: SpokenWords): void {
		const item = { id: newId("item"), type: "message", role: "user" };
		this.sendEvent({ type: "input_audio_buffer.speech_started" });
		this.lastToolResult = undefined;
		this.runLater(RESPONSE_DELAY_MS, () => {
			this.sendEvent({ type: "input_audio_buffer.speech_stopped" });
			this.addItem(item);
			// As in the real service, the transcript arrives after the answer has started.
			this.runLater(3 * RESPONSE_DELAY_MS, () =>
				this.sendEvent({
					type: "conversation.item.input_audio_transcription.completed",
					item_id: item.id,
					transcript: text,
				}),
			);
			if (call) this.callTool(call);
			else this.answer(undefined);
		});
	}

	private callTool({ name, arguments: toolArguments }: NonNullable<SpokenWords["call"]>): void {
		const item = { id: newId("item"), type: "function_call", name, call_id: newId("call") };
		this.isAnswering = true;
		this.sendEvent({ type: "response.created" });
		this.addItem(item);
		this.runLater(RESPONSE_DELAY_MS, () => {
			this.sendEvent({
				type: "response.function_call_arguments.done",
				item_id: item.id,
				name,
				call_id: item.call_id,
				arguments: JSON.stringify(toolArguments),
			});
			this.isAnswering = false;
			this.sendEvent({ type: "response.done", response: { id: newId("resp"), output: [item] } });
		});
	}

	private answer(request: Fields | undefined): void {
		if (this.isAnswering) {
			const error = { code: "conversation_already_has_active_response" };
			return this.sendEvent({ type: "error", error });
		}
		this.isAnswering = true;
		const item = { id: newId("item"), type: "message", role: "assistant" };
		const transcript = answerTo(request, this.lastToolResult);
		this.sendEvent({ type: "response.created" });
		this.addItem(item);
		this.runLater(RESPONSE_DELAY_MS, () => {
			this.sendEvent({ type: "output_audio_buffer.started" });
			this.sendEvent({ type: "response.audio_transcript.done", item_id: item.id, transcript });
			this.isAnswering = false;
			this.sendEvent({ type: "response.done", response: { id: newId("resp"), output: [item] } });
			this.runLater(SPEAKING_MS, () => this.sendEvent({ type: "output_audio_buffer.stopped" }));
		});
	}

	private addItem(item: Fields): void {
		this.sendEvent({ type: "conversation.item.created", previous_item_id: this.lastItemId, item });
		this.lastItemId = item.id;
	}

	private runLater(delayMs: number, action: () => void): void {
		const timer = setTimeout(() => {
			this.timers.delete(timer);
			action();
		}, delayMs);
		this.timers.add(timer);
	}
}

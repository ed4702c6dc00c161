import { randomUUID } from "node:crypto";
import type { Fields } from "../../../core/types";

/** What the user says in a test, and the tool call that it leads to. */
export interface SpokenWords {
	text: string;
	call?: { name: string; arguments: Fields };
}

const PAUSE = 40;
const SPEAKING = 400;

const id = (kind: string) => `${kind}_${randomUUID().replaceAll("-", "").slice(0, 20)}`;

/** The voice model's answer. */
function answerTo(response: Fields | undefined, result: string | undefined): string {
	const [, exactly] = /Say exactly the following - '(.+)'/.exec(response?.instructions ?? "") ?? [];
	if (exactly) return exactly;
	const prompt = response?.input?.[0]?.content?.[0]?.text;
	if (prompt) return `About that: ${prompt}`;
	if (result === undefined) return "Sure.";
	const { ok, error } = JSON.parse(result);
	return error || ok === false ? `That didn't work. ${error ?? ""}`.trim() : "There you go.";
}

/**
 * Simulates the voice service: it greets, gets what the user says in a test, calls tools and continues with
 * their results. The caller provides the transport: a real call, or two functions in a test.
 */
export class SpokenConversation {
	/** All events from the app, oldest first. */
	readonly receivedEvents: Fields[] = [];
	private lastItem: string | null = null;
	private lastResult?: string;
	private isAnswering = false;
	private readonly timers = new Set<NodeJS.Timeout>();

	constructor(private readonly sendEvent: (event: Fields) => void) {}

	begin(): void {
		this.sendEvent({ type: "session.created", session: { id: id("sess") } });
	}

	end(): void {
		for (const timer of this.timers) clearTimeout(timer);
		this.timers.clear();
	}

	receiveEvent(event: Fields): void {
		this.receivedEvents.push(event);
		if (event.type === "session.update") this.sendEvent({ type: "session.updated" });
		if (event.type === "conversation.item.create") {
			if (event.item.type === "function_call_output") this.lastResult = event.item.output;
			this.addItem({ id: id("item"), ...event.item });
		}
		if (event.type === "response.create") this.answer(event.response);
	}

	/** The user speaks. During an answer this interrupts it. */
	say({ text, call }: SpokenWords): void {
		const item = { id: id("item"), type: "message", role: "user" };
		this.sendEvent({ type: "input_audio_buffer.speech_started" });
		this.lastResult = undefined;
		this.runLater(PAUSE, () => {
			this.sendEvent({ type: "input_audio_buffer.speech_stopped" });
			this.addItem(item);
			// As in the real service, the transcript arrives after the answer has started.
			this.runLater(3 * PAUSE, () =>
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

	private callTool({ name, arguments: given }: NonNullable<SpokenWords["call"]>): void {
		const item = { id: id("item"), type: "function_call", name, call_id: id("call") };
		this.isAnswering = true;
		this.sendEvent({ type: "response.created" });
		this.addItem(item);
		this.runLater(PAUSE, () => {
			this.sendEvent({
				type: "response.function_call_arguments.done",
				item_id: item.id,
				name,
				call_id: item.call_id,
				arguments: JSON.stringify(given),
			});
			this.isAnswering = false;
			this.sendEvent({ type: "response.done", response: { id: id("resp"), output: [item] } });
		});
	}

	private answer(response: Fields | undefined): void {
		if (this.isAnswering) {
			const error = { code: "conversation_already_has_active_response" };
			return this.sendEvent({ type: "error", error });
		}
		this.isAnswering = true;
		const item = { id: id("item"), type: "message", role: "assistant" };
		const transcript = answerTo(response, this.lastResult);
		this.sendEvent({ type: "response.created" });
		this.addItem(item);
		this.runLater(PAUSE, () => {
			this.sendEvent({ type: "output_audio_buffer.started" });
			this.sendEvent({ type: "response.audio_transcript.done", item_id: item.id, transcript });
			this.isAnswering = false;
			this.sendEvent({ type: "response.done", response: { id: id("resp"), output: [item] } });
			this.runLater(SPEAKING, () => this.sendEvent({ type: "output_audio_buffer.stopped" }));
		});
	}

	private addItem(item: Fields): void {
		this.sendEvent({ type: "conversation.item.created", previous_item_id: this.lastItem, item });
		this.lastItem = item.id;
	}

	private runLater(pause: number, act: () => void): void {
		const timer = setTimeout(() => {
			this.timers.delete(timer);
			act();
		}, pause);
		this.timers.add(timer);
	}
}

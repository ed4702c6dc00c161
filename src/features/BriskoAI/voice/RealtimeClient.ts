import type { MessageDescriptor } from "react-intl";
import type { AudioManager } from "./AudioManager";
import type { FunctionCall, RealtimeMessage } from "./events";
import type { VoiceAILogger } from "./logger";
import type { RealtimeEventBus } from "./RealtimeEventBus";
import type { ResponseSender } from "./ResponseSender";
import { conversationItemCreate } from "./responses";
import { SpeakingStateManager } from "./SpeakingStateManager";
import type { SystemMessageBuilder } from "./SystemMessageBuilder";
import type { ToolManager } from "./tools/ToolManager";
import type { VoiceTelemetry } from "./voiceTelemetry";

export interface RealtimeClientConfig {
	toolManager: ToolManager;
	audioManager: AudioManager;
	logger: VoiceAILogger;
	onDataChannelOpen: () => void;
	uuidGenerator: () => string;
	eventBus: RealtimeEventBus;
	areFormsActive: () => boolean;
	systemMessageBuilder: SystemMessageBuilder;
	/** Shows the user what the model can't say any more. */
	showUpdate: (update: string | MessageDescriptor) => void;
}

/** A promise for a session id, with the function that resolves it. */
function createSessionIdPromise() {
	let resolve: (sessionId: string) => void = () => undefined;
	const promise = new Promise<string>((resolvePromise) => {
		resolve = resolvePromise;
	});
	return { promise, resolve };
}

type SessionIdListener = (sessionId: string | undefined) => void;

/** A conversation with the voice service, independent of the transport. */
export abstract class RealtimeClient {
	private sessionId?: string;
	private pendingSessionId = createSessionIdPromise();
	private readonly sessionIdListeners: SessionIdListener[] = [];
	private sender?: ResponseSender;
	private readonly speakingStateManager: SpeakingStateManager;

	constructor(
		protected readonly config: RealtimeClientConfig,
		telemetry: VoiceTelemetry,
	) {
		const { eventBus, toolManager, areFormsActive } = config;
		this.speakingStateManager = new SpeakingStateManager({
			eventBus,
			toolManager,
			telemetry,
			areFormsActive,
			onAppropriateTimeToInterrupt: () => this.responseSender.requestFeedback(),
		});
	}

	abstract sendMessage(message: RealtimeMessage): void;
	abstract isConnected(): boolean;
	abstract hasEnded(): boolean;

	get responseSender(): ResponseSender {
		if (!this.sender) throw new Error("Response sender not set");
		return this.sender;
	}

	registerResponseSender(responseSender: ResponseSender): void {
		if (this.sender) throw new Error("Response sender already set");
		this.sender = responseSender;
	}

	/** Subclasses add the connection itself. */
	protected prepareToConnect(apiKey: string | undefined): asserts apiKey is string {
		if (!apiKey) throw new Error("API key is undefined");
		if (this.isConnected()) this.config.audioManager.unmuteAll();
		else this.speakingStateManager.start();
	}

	disconnect(): void {
		const { audioManager } = this.config;
		audioManager.muteAll();
		audioManager.teardownAudioStream();
		this.responseSender.tearDown();
		this.sessionId = undefined;
		this.notifySessionIdChange();
		// The old promise never resolves: its waiting work belongs to a conversation that has ended.
		this.pendingSessionId = createSessionIdPromise();
		this.speakingStateManager.stop();
	}

	sendConversationHistory(messages: readonly RealtimeMessage[]): void {
		for (const message of messages) this.sendMessage(message);
	}

	getSessionId = (): string | undefined => this.sessionId;
	waitForSessionId = (): Promise<string> => this.pendingSessionId.promise;

	protected setSessionId(sessionId: string): void {
		this.sessionId = sessionId;
		this.pendingSessionId.resolve(sessionId);
		this.notifySessionIdChange();
	}

	subscribeToSessionIdChange(listener: SessionIdListener): () => void {
		this.sessionIdListeners.push(listener);
		return () => {
			const index = this.sessionIdListeners.indexOf(listener);
			if (index !== -1) this.sessionIdListeners.splice(index, 1);
		};
	}

	notifySessionIdChange(): void {
		for (const listener of [...this.sessionIdListeners]) {
			try {
				listener(this.sessionId);
			} catch {
				// An error in one listener must not affect the others.
			}
		}
	}

	sendSessionUpdate(): void {
		const { systemMessageBuilder, toolManager } = this.config;
		this.sendMessage(systemMessageBuilder.build(toolManager.getTools()));
	}

	protected onDataConnectionOpen(): void {
		this.config.logger.log("Data channel opened");
		this.sendSessionUpdate();
		this.responseSender.createResponse({ type: "INITIAL_MESSAGE" });
		this.config.onDataChannelOpen();
	}

	async handleFunctionCall(call: FunctionCall): Promise<void> {
		this.config.logger.log("Handling function call", call);
		const toolOutput = await this.config.toolManager.handleWebRTCFunctionCall(call);
		if (!this.isConnected()) return;
		this.sendMessage(toolOutput);
		this.responseSender.createResponse({ type: "TRIGGER_INFERENCE" });
	}

	/**
	 * Tells the user what has become known without a tool call: the model says it, or the app shows `userText` once the
	 * conversation is over.
	 */
	announceUpdate(text: string, userText: string | MessageDescriptor): void {
		const { uuidGenerator, showUpdate } = this.config;
		if (this.hasEnded()) {
			showUpdate(userText);
			return;
		}
		this.sendMessage(conversationItemCreate({ role: "system", text, uuidGenerator }));
		this.responseSender.createResponse({ type: "TRIGGER_INFERENCE" });
	}

	/** Tells the model that earlier results of these tools are outdated. */
	invalidateFunctionCalls(names: readonly string[]): void {
		const text =
			names.length === 1
				? `All previous calls to ${names[0]} have become invalid. Ignore their results.`
				: `All previous calls to the following functions have become invalid. Ignore their results: ${names.join(", ")}.`;
		const { uuidGenerator } = this.config;
		this.sendMessage(conversationItemCreate({ role: "system", text, uuidGenerator }));
	}
}

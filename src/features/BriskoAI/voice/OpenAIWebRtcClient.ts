import { settings } from "@/platform/settings";
import type { VoiceConnection } from "@/platform/voice";
import { createListeners } from "@/utils/listeners";
import { isRecord } from "@/utils/typeGuards";
import { MODEL, TOKEN_TRUNCATION_THRESHOLD } from "../constants";
import {
	isFunctionCallArgumentsDone,
	isRealtimeMessage,
	REALTIME_MESSAGE,
	type RealtimeMessage,
} from "./events";
import { RealtimeClient, type RealtimeClientConfig } from "./RealtimeClient";
import { voiceTelemetry } from "./voiceTelemetry";

const REALTIME_API_BASE_URL = `${settings.REALTIME_API_HOST}/v1/realtime`;

/** Groups changes of tools: a new screen or right changes several at once. */
const TOOL_UPDATE_DELAY_MS = 100;

/** A conversation over one call. It can't be reused: once ended, even before the call has connected, it stays ended. */
export class OpenAIWebRtcClient extends RealtimeClient {
	private connection?: VoiceConnection;
	private readonly endController = new AbortController();
	private readonly connectionLossListeners = createListeners();
	private unsubscribeFromTools?: () => void;
	private toolUpdateTimer?: ReturnType<typeof setTimeout>;
	/** The tools sent last, as JSON. */
	private sentTools?: string;
	private isTruncationReported = false;

	constructor(config: RealtimeClientConfig) {
		super(config, voiceTelemetry);
	}

	async connect(apiKey: string | undefined, connection: VoiceConnection): Promise<void> {
		this.prepareToConnect(apiKey);
		if (this.isConnected()) return connection.close();
		this.connection = connection;
		const { audioManager } = this.config;
		const microphone = await audioManager.openMicrophone();
		this.failIfEnded();
		await connection.connect(microphone, (offer) => this.exchangeOffer(offer, apiKey), {
			onOpen: () => this.onDataConnectionOpen(),
			onMessage: (text) => this.handleMessageText(text),
			onVoice: (voice) => audioManager.setVoice(voice),
			onLost: () => this.connectionLossListeners.notify(),
		});
		this.failIfEnded();
	}

	private failIfEnded(): void {
		if (this.hasEnded()) throw new Error("The conversation has ended");
	}

	private async exchangeOffer(offer: string, apiKey: string): Promise<string> {
		const response = await fetch(`${REALTIME_API_BASE_URL}?model=${MODEL}`, {
			method: "POST",
			body: offer,
			headers: { Authorization: `Bearer ${apiKey}`, "Content-Type": "application/sdp" },
			signal: this.endController.signal,
		});
		if (!response.ok) throw new Error(`The call was refused with ${response.status}`);
		return response.text();
	}

	/** Calls `listener` when the call breaks off unintentionally. */
	subscribeToConnectionLoss(listener: () => void): () => void {
		return this.connectionLossListeners.subscribe(listener);
	}

	isConnected = (): boolean => this.connection?.isOpen() ?? false;
	hasEnded = (): boolean => this.endController.signal.aborted;

	/**
	 * Does nothing on a closed channel. A message that is too long would break the channel in a browser and get
	 * lost on a phone. If it is a tool's result, the model is told so, since it waits for one.
	 */
	sendMessage(message: RealtimeMessage): void {
		if (!this.connection || !this.isConnected()) return;
		const text = JSON.stringify(message);
		const byteLength = new TextEncoder().encode(text).length;
		if (byteLength <= this.connection.maxMessageBytes()) {
			this.connection.send(text);
			return;
		}
		voiceTelemetry.recordError("Message too long", { type: message.type, length: text.length });
		const { item } = message;
		if (!isRecord(item) || item.type !== "function_call_output") return;
		const { toolManager } = this.config;
		const errorResult = { error: "The result is too long. Ask for less." };
		const errorMessage = toolManager.serializeMessageForWebRTC(String(item.call_id), errorResult);
		this.connection.send(JSON.stringify(errorMessage));
	}

	override sendSessionUpdate(): void {
		this.sentTools = this.serializeTools();
		super.sendSessionUpdate();
	}

	protected override onDataConnectionOpen(): void {
		this.unsubscribeFromTools = this.config.toolManager.subscribeToToolConfigurationChange(() => {
			clearTimeout(this.toolUpdateTimer);
			this.toolUpdateTimer = setTimeout(() => {
				if (this.serializeTools() !== this.sentTools) this.sendSessionUpdate();
			}, TOOL_UPDATE_DELAY_MS);
		});
		super.onDataConnectionOpen();
	}

	private serializeTools = () =>
		JSON.stringify(this.config.toolManager.getTools().map(({ definition }) => definition));

	private handleMessageText(text: string): void {
		let message: unknown;
		try {
			message = JSON.parse(text);
		} catch {
			voiceTelemetry.recordError("Unreadable message");
			return;
		}
		if (!isRealtimeMessage(message)) return;
		const { type, session } = message;
		if (type === "session.created" && isRecord(session)) this.setSessionId(String(session.id));
		this.config.eventBus.broadcast(REALTIME_MESSAGE, { message });
		if (isFunctionCallArgumentsDone(message)) {
			const { name, call_id, arguments: callArguments } = message;
			void this.handleFunctionCall({ name, call_id, arguments: callArguments });
		}
		if (type === "response.done") this.reportTruncation(message);
	}

	/** Reports once that the conversation is so long that the service drops its beginning. */
	private reportTruncation({ response }: RealtimeMessage): void {
		const usage = isRecord(response) && isRecord(response.usage) ? response.usage : {};
		const inputTokens = Number(usage.input_tokens ?? 0);
		if (this.isTruncationReported || inputTokens < TOKEN_TRUNCATION_THRESHOLD) return;
		this.isTruncationReported = true;
		voiceTelemetry.recordTokenTruncationEvent({ inputTokens });
	}

	override disconnect(): void {
		if (this.hasEnded()) return;
		this.endController.abort();
		clearTimeout(this.toolUpdateTimer);
		this.unsubscribeFromTools?.();
		super.disconnect();
		this.connection?.close();
	}
}

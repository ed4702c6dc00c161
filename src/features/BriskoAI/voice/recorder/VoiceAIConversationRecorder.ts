import type { AiAssistantConversationIntent } from "@/graphql/enums";
import { isRecord } from "@/utils/typeGuards";
import type { HistoryMessage } from "../../layer/useConversationHistory";
import { type BusEvents, REALTIME_MESSAGE, type RealtimeMessage } from "../events";
import type { VoiceAILogger } from "../logger";
import type { RealtimeClient } from "../RealtimeClient";
import type { RealtimeEventBus } from "../RealtimeEventBus";
import { ConversationTracker, type StoredItem } from "./ConversationTracker";

export interface HistoricConversation {
	id: string;
	intent: AiAssistantConversationIntent;
	/** The whole earlier conversation. */
	messages: readonly HistoryMessage[];
	/** The earlier messages that a new connection receives. */
	history: readonly RealtimeMessage[];
	hasVoiceEntries: boolean;
}

/** A conversation as the service stores it. */
export interface ConversationData {
	conversationId: string;
	modalitySessionId: string;
	appVersion: string;
	platform: "MOBILE";
	items: StoredItem[];
}

interface Config {
	client: Pick<RealtimeClient, "getSessionId">;
	historicConversation: HistoricConversation;
	logger: VoiceAILogger;
	eventBus: RealtimeEventBus;
	version: string;
}

/** Records what is said, from its construction until `cleanup`. */
export class VoiceAIConversationRecorder {
	private tracker: ConversationTracker;
	private unsubscribe?: () => void;

	constructor(private readonly config: Config) {
		const { historicConversation, eventBus } = config;
		const historic = new Set(
			historicConversation.history.map(({ item }) => isRecord(item) && item.id),
		);
		this.tracker = new ConversationTracker((id) => historic.has(id));
		this.unsubscribe = eventBus.subscribeToEvent(REALTIME_MESSAGE, this.handleMessage);
	}

	private readonly handleMessage = ({ message }: BusEvents[typeof REALTIME_MESSAGE]): void => {
		if (this.config.client.getSessionId()) this.tracker.handleMessage(message);
	};

	/** Undefined if nothing was said. Must be called before the call ends, since the session id is lost then. */
	getConversationData(): ConversationData | undefined {
		const { client, historicConversation, version, logger } = this.config;
		const modalitySessionId = client.getSessionId();
		const items = this.tracker.toGraphQL();
		if (!modalitySessionId || items.length === 0) return undefined;
		logger.log("Preparing data", { itemCount: items.length });
		return {
			conversationId: historicConversation.id,
			modalitySessionId,
			appVersion: version,
			platform: "MOBILE",
			items,
		};
	}

	cleanup(): void {
		this.unsubscribe?.();
		this.unsubscribe = undefined;
		this.tracker = new ConversationTracker(() => false);
	}
}

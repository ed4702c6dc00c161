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
	/** All that was said before. */
	messages: readonly HistoryMessage[];
	/** What the new connection is told of earlier turns. */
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

/** Notes what is said from its construction on, until it is cleaned up. */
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

	/** Nothing while nothing has been said. Only a running conversation knows its session. */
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

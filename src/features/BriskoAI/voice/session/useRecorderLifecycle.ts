import { useCallback, useRef } from "react";
import { device } from "@/platform/device";
import { keepTalk } from "../../layer/recentTalk";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { loggerFactory } from "../logger";
import { spokenMessages } from "../recorder/spokenMessages";
import { useVoiceAIConversationSubmit } from "../recorder/useVoiceAIConversationSubmit";
import {
	type HistoricConversation,
	VoiceAIConversationRecorder,
} from "../recorder/VoiceAIConversationRecorder";

const logger = loggerFactory("VoiceAIConversationRecorder");

/** Records the conversation while it runs, and stores it when it ends. */
export function useRecorderLifecycle() {
	const { client, eventBus, telemetry } = useBriskoAIVoice();
	const { storeConversation } = useVoiceAIConversationSubmit();
	const recorder = useRef<VoiceAIConversationRecorder>(undefined);
	const earlier = useRef<HistoricConversation>(undefined);

	const startRecorder = useCallback(
		(historicConversation: HistoricConversation) => {
			const version = device.appVersion();
			earlier.current = historicConversation;
			recorder.current = new VoiceAIConversationRecorder({
				client,
				historicConversation,
				logger,
				eventBus,
				version,
			});
		},
		[client, eventBus],
	);

	/** Registers the first spoken session of a conversation with the service. */
	const initializeVoiceConversationHistory = useCallback(
		async ({ id, hasVoiceEntries }: HistoricConversation) => {
			const modalitySessionId = client.getSessionId();
			if (hasVoiceEntries || !modalitySessionId) return;
			const { errors } = await storeConversation({
				conversationId: id,
				modalitySessionId,
				appVersion: device.appVersion(),
				platform: "MOBILE",
				items: [{ clientCreatedAt: new Date().toISOString(), content: { initMessage: true } }],
			});
			if (errors.length) telemetry.recordError("Init conversation store error", { errors });
		},
		[client, storeConversation, telemetry],
	);

	/**
	 * Collects what was said immediately, while the client still has its session id. Resolves when the service
	 * has stored it.
	 */
	const cleanupRecorder = useCallback(async () => {
		const data = recorder.current?.getConversationData();
		recorder.current?.cleanup();
		recorder.current = undefined;
		if (!data || !earlier.current) return;
		const { id: conversationId, intent, messages } = earlier.current;
		const stored = storeConversation(data);
		const all = [...messages, ...spokenMessages(data.items)];
		const history = { aiAssistantUnifiedConversationHistory: { conversationId, messages: all } };
		keepTalk({ intent, history, stored });
		const { errors } = await stored;
		if (errors.length) telemetry.recordError("Conversation store error", { errors });
	}, [storeConversation, telemetry]);

	return { startRecorder, initializeVoiceConversationHistory, cleanupRecorder };
}

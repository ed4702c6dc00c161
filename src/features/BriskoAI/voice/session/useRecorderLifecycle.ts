import { useCallback, useRef } from "react";
import { device } from "@/platform/device";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { loggerFactory } from "../logger";
import { useVoiceAIConversationSubmit } from "../recorder/useVoiceAIConversationSubmit";
import {
	type HistoricConversation,
	VoiceAIConversationRecorder,
} from "../recorder/VoiceAIConversationRecorder";

const logger = loggerFactory("VoiceAIConversationRecorder");

/** Notes the conversation while it runs, and stores it when it ends. */
export function useRecorderLifecycle() {
	const { client, eventBus, telemetry } = useBriskoAIVoice();
	const { storeConversation } = useVoiceAIConversationSubmit();
	const recorder = useRef<VoiceAIConversationRecorder>(undefined);

	const startRecorder = useCallback(
		(historicConversation: HistoricConversation) => {
			const version = device.appVersion();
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

	/** Marks a conversation in which somebody talks for the first time. */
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
	 * Takes what was said, at once, for as long as the connection still knows its session. The answer settles
	 * when the service has it.
	 */
	const cleanupRecorder = useCallback(async () => {
		const data = recorder.current?.getConversationData();
		recorder.current?.cleanup();
		recorder.current = undefined;
		if (!data) return;
		const { errors } = await storeConversation(data);
		if (errors.length) telemetry.recordError("Conversation store error", { errors });
	}, [storeConversation, telemetry]);

	return { startRecorder, initializeVoiceConversationHistory, cleanupRecorder };
}

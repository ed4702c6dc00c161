/*
 * Ties a conversation recorder to the voice client and hands what it collected to storage. The
 * recorder and the conversation that it continues are kept in refs, so starting and cleaning up
 * cause no render. startRecorder has to run before cleanupRecorder, which otherwise finds no data
 * and returns. The registration in between needs the client's session id.
 */
import { useCallback, useRef } from "react";
import { device } from "@/platform/device";
import { keepSpokenConversation } from "../../layer/recentSpokenConversation";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { loggerFactory } from "../logger";
import { toHistoryMessages } from "../recorder/toHistoryMessages";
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
	const recorderRef = useRef<VoiceAIConversationRecorder>(undefined);
	const historicConversationRef = useRef<HistoricConversation>(undefined);

	const startRecorder = useCallback(
		(historicConversation: HistoricConversation) => {
			const version = device.appVersion();
			historicConversationRef.current = historicConversation;
			recorderRef.current = new VoiceAIConversationRecorder({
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
			// A conversation that already has voice entries isn't registered again, and without a
			// session id there is nothing to register it under.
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
		const data = recorderRef.current?.getConversationData();
		recorderRef.current?.cleanup();
		// Clearing the ref makes a second call find no data and return early, so stopping the chat
		// and then unmounting stores the conversation once.
		recorderRef.current = undefined;
		if (!data || !historicConversationRef.current) return;
		const { id: conversationId, intent, messages } = historicConversationRef.current;
		// Not awaited yet: the pending promise goes to keepSpokenConversation together with the
		// messages, which are thus handed over before the service has answered.
		const storagePromise = storeConversation(data);
		const allMessages = [...messages, ...toHistoryMessages(data.items)];
		const history = {
			aiAssistantUnifiedConversationHistory: { conversationId, messages: allMessages },
		};
		keepSpokenConversation({ intent, history, storagePromise });
		const { errors } = await storagePromise;
		// Returned errors are only recorded; the promise still resolves.
		if (errors.length) telemetry.recordError("Conversation store error", { errors });
	}, [storeConversation, telemetry]);

	return { startRecorder, initializeVoiceConversationHistory, cleanupRecorder };
}

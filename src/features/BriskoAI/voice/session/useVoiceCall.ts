import { useEffect, useRef, useState } from "react";
import { voice } from "@/platform/voice";
import { useLatest } from "@/utils/useLatest";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import type { HistoricConversation } from "../recorder/VoiceAIConversationRecorder";
import type { useRecorderLifecycle } from "./useRecorderLifecycle";

/** The time limit for connecting, once the microphone is open. */
const CONNECTION_TIMEOUT_MS = 15_000;

interface VoiceCall {
	hasMicrophone: boolean;
	/** The key for this conversation with the voice service. */
	apiKey: string | undefined;
	conversationHistory: HistoricConversation | undefined;
	isTeamLoading: boolean;
	recorder: ReturnType<typeof useRecorderLifecycle>;
	/** Called if the call can't be started in time, or breaks off. */
	onError: (error: unknown) => void;
}

/** Calls the voice service as soon as all that the conversation needs is there. Returns "ready" once it has begun. */
export function useVoiceCall({
	hasMicrophone,
	apiKey,
	conversationHistory,
	isTeamLoading,
	recorder,
	onError,
}: VoiceCall): "loading" | "ready" {
	const { client } = useBriskoAIVoice();
	const [dataStatus, setDataStatus] = useState<"loading" | "ready">("loading");
	const latestOnErrorRef = useLatest(onError);

	const isConnecting = hasMicrophone && dataStatus === "loading";
	useEffect(() => {
		if (!isConnecting) return;
		const timer = setTimeout(
			() => latestOnErrorRef.current(new Error("No session in time")),
			CONNECTION_TIMEOUT_MS,
		);
		return () => clearTimeout(timer);
	}, [isConnecting]);

	useEffect(
		() =>
			client.subscribeToConnectionLoss(() =>
				latestOnErrorRef.current(new Error("The call broke off")),
			),
		[client],
	);

	const hasStartedRef = useRef(false);
	const { startRecorder, initializeVoiceConversationHistory } = recorder;
	useEffect(() => {
		const isReady = hasMicrophone && apiKey && conversationHistory && !isTeamLoading;
		if (!isReady || hasStartedRef.current || client.hasEnded()) return;
		hasStartedRef.current = true;
		const start = async () => {
			startRecorder(conversationHistory);
			await client.connect(apiKey, voice.createConnection());
			await client.waitForSessionId();
			client.sendConversationHistory(conversationHistory.history);
			setDataStatus("ready");
			void initializeVoiceConversationHistory(conversationHistory);
		};
		start().catch((error) => latestOnErrorRef.current(error));
	}, [
		hasMicrophone,
		apiKey,
		conversationHistory,
		isTeamLoading,
		client,
		startRecorder,
		initializeVoiceConversationHistory,
	]);
	return dataStatus;
}

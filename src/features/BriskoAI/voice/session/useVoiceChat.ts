import {
	useCallback,
	useEffect,
	useLayoutEffect,
	useRef,
	useState,
	useSyncExternalStore,
} from "react";
import { useIntl } from "react-intl";
import { voice } from "@/platform/voice";
import { type ModalityUpdate, useBriskoAIView } from "@/providers/BriskoAIView";
import { showToast } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "../../messages";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import type { HistoricConversation } from "../recorder/VoiceAIConversationRecorder";
import { useOpenAIEphemeralKey } from "../useOpenAIEphemeralKey";
import { confirmVoiceSharing } from "./confirmVoiceSharing";
import { requestPermissionOrThrow, VoicePermissionError } from "./microphonePermission";
import { useMuteToggle } from "./useMuteToggle";
import { useRecorderLifecycle } from "./useRecorderLifecycle";
import { useIsThinking, useTaskQuestion, useThinkingSteps } from "./useThinking";

interface Conversation {
	conversationHistory: HistoricConversation | undefined;
	conversationError: Error | undefined;
	isTeamLoading: boolean;
}

/** The time limit for connecting, once the microphone is open. */
const CONNECTION_TIMEOUT_MS = 15_000;

/**
 * One spoken conversation, from the request for the microphone to storing what was said. It ends on unmount, at
 * any stage.
 */
export function useVoiceChat({
	conversationHistory,
	conversationError,
	isTeamLoading,
}: Conversation) {
	const { formatMessage } = useIntl();
	const { client, audioManager, telemetry } = useBriskoAIVoice();
	const { setModality } = useBriskoAIView();
	const { apiKey, error: keyError } = useOpenAIEphemeralKey();
	const recorder = useRecorderLifecycle();
	const [hasMicrophone, setHasMicrophone] = useState(false);
	const [dataStatus, setDataStatus] = useState<"loading" | "ready">("loading");
	const audioStatus = useSyncExternalStore(
		audioManager.subscribeToMicStateChanges,
		() => audioManager.micStatus,
	);
	const toggleMute = useMuteToggle();
	const isThinking = useIsThinking();
	const currentThinkingStep = useThinkingSteps(isThinking);
	const question = useTaskQuestion();

	const { cleanupRecorder } = recorder;
	/** Collects what was said and ends the call at once. Resolves when the words are stored. */
	const stopVoiceChat = useCallback((): Promise<void> => {
		const storagePromise = cleanupRecorder();
		client.disconnect();
		return storagePromise;
	}, [cleanupRecorder, client]);

	const latestStopRef = useLatest(stopVoiceChat);
	useLayoutEffect(() => () => void latestStopRef.current(), []);

	/** Continues in the text chat, which shows what was said. */
	const switchToText = useCallback(
		(modalityTransitionReason?: ModalityUpdate["modalityTransitionReason"]) => {
			if (client.hasEnded()) return;
			void stopVoiceChat();
			setModality({ modality: "TEXT", modalityTransitionReason });
		},
		[client, stopVoiceChat, setModality],
	);

	const handleStartVoiceChatError = useCallback(
		(error: unknown) => {
			// The user has closed the assistant on purpose.
			if (client.hasEnded()) return;
			telemetry.recordError("Microphone Controls Error", error);
			if (!(error instanceof VoicePermissionError)) {
				switchToText("CONNECTION_ERROR");
				return;
			}
			switchToText();
			showToast({
				message: formatMessage(messages.microphoneUnavailable),
				// At the top, since the input field is at the bottom.
				position: "top",
			});
		},
		[client, telemetry, switchToText, formatMessage],
	);
	const latestHandleErrorRef = useLatest(handleStartVoiceChatError);
	const latestStartActionsRef = useLatest({
		switchToText,
		confirmSharing: () => confirmVoiceSharing(formatMessage),
	});

	useEffect(() => {
		const openMicrophone = async () => {
			const mayShareVoice = await latestStartActionsRef.current.confirmSharing();
			if (!mayShareVoice) {
				latestStartActionsRef.current.switchToText();
				return;
			}
			await requestPermissionOrThrow();
			if (client.hasEnded()) return;
			await audioManager.openMicrophone().catch((error: unknown) => {
				throw new VoicePermissionError(String(error));
			});
			setHasMicrophone(true);
		};
		openMicrophone().catch((error) => latestHandleErrorRef.current(error));
	}, [client, audioManager]);

	const startError = keyError ?? conversationError;
	useEffect(() => {
		if (startError) latestHandleErrorRef.current(startError);
	}, [startError]);

	const isConnecting = hasMicrophone && dataStatus === "loading";
	useEffect(() => {
		if (!isConnecting) return;
		const timer = setTimeout(
			() => latestHandleErrorRef.current(new Error("No session in time")),
			CONNECTION_TIMEOUT_MS,
		);
		return () => clearTimeout(timer);
	}, [isConnecting]);

	useEffect(
		() =>
			client.subscribeToConnectionLoss(() =>
				latestHandleErrorRef.current(new Error("The call broke off")),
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
		start().catch((error) => latestHandleErrorRef.current(error));
	}, [
		hasMicrophone,
		apiKey,
		conversationHistory,
		isTeamLoading,
		client,
		startRecorder,
		initializeVoiceConversationHistory,
	]);

	return {
		audioStatus,
		dataStatus,
		isThinking,
		currentThinkingStep,
		question,
		toggleMute,
		stopVoiceChat,
		switchToText,
	};
}

/*
 * Joins the hooks of a spoken conversation into one state for the screen. The microphone comes
 * first; once it is open and the key, the history and the team data are there, the call starts and
 * the recorder runs along with it. Errors from the microphone, the key, the history and the call
 * meet in one handler, which switches to the text chat. Stopping, switching and unmounting share
 * stopVoiceChat, and client.hasEnded() holds back errors that arrive afterwards.
 */
import { useCallback, useEffect, useLayoutEffect, useSyncExternalStore } from "react";
import { useIntl } from "react-intl";
import { type ModalityUpdate, useBriskoAIView } from "@/providers/BriskoAIView";
import { showToast } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "../../messages";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import type { HistoricConversation } from "../recorder/VoiceAIConversationRecorder";
import { useOpenAIEphemeralKey } from "../useOpenAIEphemeralKey";
import { VoicePermissionError } from "./microphonePermission";
import { useMicrophone } from "./useMicrophone";
import { useMuteToggle } from "./useMuteToggle";
import { useRecorderLifecycle } from "./useRecorderLifecycle";
import { useIsThinking, useTaskQuestion, useThinkingSteps } from "./useThinking";
import { useVoiceCall } from "./useVoiceCall";

interface Conversation {
	conversationHistory: HistoricConversation | undefined;
	conversationError: Error | undefined;
	isTeamLoading: boolean;
}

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
	// The status changes outside React, so the component renders a new value only when the audio
	// manager notifies this subscription.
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
		// Has to precede disconnect(): cleanupRecorder reads the recorder before its first await,
		// while the session id is still there.
		const storagePromise = cleanupRecorder();
		client.disconnect();
		return storagePromise;
	}, [cleanupRecorder, client]);

	const latestStopRef = useLatest(stopVoiceChat);
	// The empty dependency list keeps a re-render from ending the call, and the ref supplies the
	// current stop function at unmount. Layout cleanups run ahead of those of ordinary effects.
	useLayoutEffect(() => () => void latestStopRef.current(), []);

	/** Continues in the text chat, which shows what was said. */
	const switchToText = useCallback(
		(modalityTransitionReason?: ModalityUpdate["modalityTransitionReason"]) => {
			// Without this check, a late error or a second tap would set the modality again,
			// perhaps with another reason.
			if (client.hasEnded()) return;
			void stopVoiceChat();
			setModality({ modality: "TEXT", modalityTransitionReason });
		},
		[client, stopVoiceChat, setModality],
	);

	function handleStartVoiceChatError(error: unknown): void {
		// The user has closed the assistant on purpose.
		if (client.hasEnded()) return;
		telemetry.recordError("Microphone Controls Error", error);
		// Only a microphone problem gets the toast. Any other failure passes on CONNECTION_ERROR
		// as the reason for the change.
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
	}

	const hasMicrophone = useMicrophone({
		onRefused: () => switchToText(),
		onError: handleStartVoiceChatError,
	});
	const latestHandleErrorRef = useLatest(handleStartVoiceChatError);
	// If both exist, the key's error is the one reported. The effect depends on the error alone,
	// so the handler, which is new at each render, doesn't report the same failure again.
	const startError = keyError ?? conversationError;
	useEffect(() => {
		if (startError) latestHandleErrorRef.current(startError);
	}, [startError]);
	const dataStatus = useVoiceCall({
		hasMicrophone,
		apiKey,
		conversationHistory,
		isTeamLoading,
		recorder,
		onError: handleStartVoiceChatError,
	});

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

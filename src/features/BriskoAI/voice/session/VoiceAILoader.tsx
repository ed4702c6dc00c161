import { useCallback, useLayoutEffect } from "react";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import type { VoiceState } from "../hud/VoiceAIHUD";
import type { HistoricConversation } from "../recorder/VoiceAIConversationRecorder";
import { useVoiceAITools } from "../tools/useVoiceAITools";
import { useVoiceChat } from "./useVoiceChat";

export interface VoiceControls extends VoiceState {
	handleMuteToggle: () => void;
	handleTapToChat: () => void;
	handleClose: () => void;
}

interface VoiceAILoaderProps {
	conversationHistory: HistoricConversation | undefined;
	conversationLoading: boolean;
	conversationError: Error | undefined;
	isTeamLoading: boolean;
	onControlsChange: (controls: VoiceControls) => void;
}

/** Runs the conversation and passes its state to the card. */
export function VoiceAILoader({ onControlsChange, ...conversation }: VoiceAILoaderProps) {
	const { conversationLoading, conversationError } = conversation;
	const { setActiveState } = useBriskoAIView();
	const chat = useVoiceChat(conversation);
	const { audioStatus, dataStatus, isThinking, currentThinkingStep, question } = chat;
	const { toggleMute, stopVoiceChat, switchToText } = chat;
	const closeAssistant = useCallback((): Promise<void> => {
		// The microphone stops before the card disappears; what was said is stored afterwards.
		const storagePromise = stopVoiceChat();
		setActiveState({ active: false });
		return storagePromise;
	}, [stopVoiceChat, setActiveState]);
	useVoiceAITools({
		stopVoiceChat: closeAssistant,
		conversationUuid: conversation.conversationHistory?.id,
	});
	useLayoutEffect(
		() =>
			onControlsChange({
				audioStatus,
				dataStatus,
				isThinking,
				currentThinkingStep,
				question,
				conversationLoading,
				conversationError,
				handleMuteToggle: toggleMute,
				handleTapToChat: () => switchToText(),
				handleClose: () => void closeAssistant(),
			}),
		[
			onControlsChange,
			audioStatus,
			dataStatus,
			isThinking,
			currentThinkingStep,
			question,
			conversationLoading,
			conversationError,
			toggleMute,
			closeAssistant,
			switchToText,
		],
	);
	return null;
}

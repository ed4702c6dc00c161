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
	show: (controls: VoiceControls) => void;
}

/** Runs the conversation and passes its state to the card. */
export function VoiceAILoader({ show, ...conversation }: VoiceAILoaderProps) {
	const { conversationLoading, conversationError } = conversation;
	const { setActiveState } = useBriskoAIView();
	const chat = useVoiceChat(conversation);
	const { audioStatus, dataStatus, isThinking, currentThinkingStep, question } = chat;
	const { toggleMute, stopVoiceChat, switchToText } = chat;
	const close = useCallback((): Promise<void> => {
		// The microphone stops before the card disappears; what was said is stored afterwards.
		const stored = stopVoiceChat();
		setActiveState({ active: false });
		return stored;
	}, [stopVoiceChat, setActiveState]);
	useVoiceAITools({
		stopVoiceChat: close,
		conversationUuid: conversation.conversationHistory?.id,
	});
	useLayoutEffect(
		() =>
			show({
				audioStatus,
				dataStatus,
				isThinking,
				currentThinkingStep,
				question,
				conversationLoading,
				conversationError,
				handleMuteToggle: toggleMute,
				handleTapToChat: () => switchToText(),
				handleClose: () => void close(),
			}),
		[
			show,
			audioStatus,
			dataStatus,
			isThinking,
			currentThinkingStep,
			question,
			conversationLoading,
			conversationError,
			toggleMute,
			close,
			switchToText,
		],
	);
	return null;
}

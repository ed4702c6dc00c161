import { useLayoutEffect } from "react";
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

/** Runs the conversation and tells the card about it. */
export function VoiceAILoader({ show, ...conversation }: VoiceAILoaderProps) {
	const { conversationLoading, conversationError } = conversation;
	const { setActiveState } = useBriskoAIView();
	const chat = useVoiceChat(conversation);
	useVoiceAITools();
	const { audioStatus, dataStatus, isThinking, currentThinkingStep } = chat;
	const { toggleMute, stopVoiceChat, switchToText } = chat;
	useLayoutEffect(
		() =>
			show({
				audioStatus,
				dataStatus,
				isThinking,
				currentThinkingStep,
				conversationLoading,
				conversationError,
				handleMuteToggle: toggleMute,
				handleTapToChat: () => void switchToText(),
				handleClose() {
					// The microphone is off before the card is gone; what was said is stored afterwards.
					void stopVoiceChat();
					setActiveState({ active: false });
				},
			}),
		[
			show,
			audioStatus,
			dataStatus,
			isThinking,
			currentThinkingStep,
			conversationLoading,
			conversationError,
			toggleMute,
			stopVoiceChat,
			switchToText,
			setActiveState,
		],
	);
	return null;
}

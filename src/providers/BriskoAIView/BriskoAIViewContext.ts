import { createContext, useContext } from "react";
import { AiAssistantConversationIntent } from "@/graphql/enums";

export type Modality = "VOICE" | "TEXT";
/** Why the assistant fell back from voice to text. */
type ModalityTransitionReason = "CONNECTION_ERROR";

export interface ModalityUpdate {
	modality: Modality;
	modalityTransitionReason?: ModalityTransitionReason;
}

type ActiveStateRequest =
	| { active: false }
	| { active: true; modalityUpdate?: ModalityUpdate; intent: AiAssistantConversationIntent };

export interface BriskoAIView {
	isActive: boolean;
	setActiveState(request: ActiveStateRequest): void;
	modality: Modality;
	modalityTransitionReason?: ModalityTransitionReason;
	setModality(update: ModalityUpdate | ((current: Modality) => ModalityUpdate)): void;
	/** The conversation that the service continues. */
	intent: AiAssistantConversationIntent;
}

export const defaultBriskoAIView: BriskoAIView = {
	isActive: false,
	setActiveState: () => undefined,
	modality: "VOICE",
	setModality: () => undefined,
	intent: AiAssistantConversationIntent.BUSINESS_COACHING,
};

export const BriskoAIViewContext = createContext(defaultBriskoAIView);
BriskoAIViewContext.displayName = "BriskoAIViewContext";

/** The assistant's state, which every header uses. */
export const useBriskoAIView = () => useContext(BriskoAIViewContext);

/** Whether the dark text chat covers the app. */
export function useIsTextChatOpen(): boolean {
	const { isActive, modality } = useBriskoAIView();
	return isActive && modality === "TEXT";
}

import { useCallback } from "react";

import { AiAssistantConversationIntent } from "@/graphql/enums";
import { useVoiceAIEligibility } from "@/hooks/useVoiceAIEligibility";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { HOME_ROUTE, navigateWhenReady, whenReadyFor } from "../routes";

/** For people without the voice assistant its link leads home. */
export function useOpenAssistant(): () => void {
	const { canUseVoiceAI } = useVoiceAIEligibility();
	const { setActiveState } = useBriskoAIView();
	return useCallback(() => {
		if (!canUseVoiceAI) return void navigateWhenReady({ name: HOME_ROUTE });
		// It lies over whatever is open, but not over the questions that a new owner is asked first.
		whenReadyFor(HOME_ROUTE, () =>
			setActiveState({
				active: true,
				modalityUpdate: { modality: "VOICE" },
				intent: AiAssistantConversationIntent.BUSINESS_COACHING,
			}),
		);
	}, [canUseVoiceAI, setActiveState]);
}

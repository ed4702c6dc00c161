import { useCallback } from "react";

import { AiAssistantConversationIntent } from "@/graphql/enums";
import { useVoiceAIEligibility } from "@/hooks/useVoiceAIEligibility";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { HOME_ROUTE, navigateWhenReady, whenReadyFor } from "../routes";

/** Without the voice assistant, its link opens Home. */
export function useOpenAssistant(): () => void {
	const { canUseVoiceAI } = useVoiceAIEligibility();
	const { setActiveState } = useBriskoAIView();
	return useCallback(() => {
		if (!canUseVoiceAI) return void navigateWhenReady({ name: HOME_ROUTE });
		// The assistant opens above any screen, but not above the setup wizard.
		whenReadyFor(HOME_ROUTE, () =>
			setActiveState({
				active: true,
				modalityUpdate: { modality: "VOICE" },
				intent: AiAssistantConversationIntent.BUSINESS_COACHING,
			}),
		);
	}, [canUseVoiceAI, setActiveState]);
}

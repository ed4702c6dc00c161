import { useIntl } from "react-intl";
import { AiAssistantConversationIntent } from "@/graphql/enums";
import { useVoiceAIEligibility } from "@/hooks/useVoiceAIEligibility";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { IconButton } from "@/tessaline";
import { messages } from "./messages";

/** Opens the assistant, if the user may use it. */
export function BriskoAIButton() {
	const { formatMessage } = useIntl();
	const { eligibleToUseVoiceAI } = useVoiceAIEligibility();
	const { setActiveState } = useBriskoAIView();
	if (!eligibleToUseVoiceAI) return null;
	return (
		<IconButton
			name="sparkles"
			color="heading"
			accessibilityLabel={formatMessage(messages.briskoAIA11YLabel)}
			onPress={() =>
				setActiveState({ active: true, intent: AiAssistantConversationIntent.BUSINESS_COACHING })
			}
		/>
	);
}

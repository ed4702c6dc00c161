import { useIntl } from "react-intl";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { showToast } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { supportChat } from "@/utils/supportChat";
import type { Followup } from "../chat/chatMessage";
import { messages } from "../messages";
import { FollowupPills } from "./FollowupPills";

interface ExistingSupportEscalationProps {
	conversationId: string;
	actionFollowups: readonly Followup[];
}

/** A button back to the user's open support conversations. */
export function ExistingSupportEscalation({
	conversationId,
	actionFollowups,
}: ExistingSupportEscalationProps) {
	const { formatMessage } = useIntl();
	const { setActiveState } = useBriskoAIView();
	const [showConversation] = useOneAtATime(async () => {
		try {
			await supportChat.showConversation(conversationId);
			setActiveState({ active: false });
		} catch (error) {
			recordError(error);
			showToast({ message: formatMessage(messages.errorConnectingText) });
		}
	});
	return <FollowupPills prompts={actionFollowups} onPillClick={() => void showConversation()} />;
}

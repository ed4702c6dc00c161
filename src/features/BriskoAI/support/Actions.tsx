import { AiAssistantActionIntent } from "@/graphql/enums";
import type { Action } from "../chat/chatMessage";
import type { PromptMessage } from "../chat/useTextChat";
import { ExistingSupportEscalation } from "./ExistingSupportEscalation";
import { SupportEscalationOptions } from "./SupportEscalationOptions";
import { SupportQuestionFollowup } from "./SupportQuestionFollowup";

interface ActionsProps {
	actions: readonly Action[];
	requestId: string;
	sendMessage: (prompt: PromptMessage) => void;
}

export const Actions = ({ actions, requestId, sendMessage }: ActionsProps) =>
	actions.map((action) => (
		<ActionContent
			key={action.intent}
			action={action}
			requestId={requestId}
			sendMessage={sendMessage}
		/>
	));

interface ActionContentProps extends Omit<ActionsProps, "actions"> {
	action: Action;
}

/** What an action's metadata means depends on its intent. */
function ActionContent({ action, requestId, sendMessage }: ActionContentProps) {
	const { intent, followups } = action;
	const metadata = action.metadata ?? "";
	switch (intent) {
		case AiAssistantActionIntent.TRANSFER_TO_SUPPORT:
		case AiAssistantActionIntent.LIVE_HELP_DIALOG:
			return (
				<SupportEscalationOptions
					message={metadata}
					requestId={requestId}
					actionFollowups={followups}
				/>
			);
		case AiAssistantActionIntent.SHOW_SUPPORT_PILLS:
			return (
				<SupportQuestionFollowup
					message={metadata}
					requestId={requestId}
					sendMessage={sendMessage}
				/>
			);
		case AiAssistantActionIntent.SHOW_SUPPORT_ESCALATION:
			return <ExistingSupportEscalation conversationId={metadata} actionFollowups={followups} />;
		default:
			return null;
	}
}

import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useState } from "react";
import type { Followup } from "../chat/chatMessage";
import { trackBriskoAssistant } from "../trackBriskoAssistant";
import { FollowupPills } from "./FollowupPills";
import type { AiAssistantSupportEscalationInteractionUpdateDocument } from "./SupportEscalationOptions.generated";
import { useStartChatWithSuccess } from "./useStartChatWithSuccess";

const AI_ASSISTANT_SUPPORT_ESCALATION_INTERACTION_UPDATE: AiAssistantSupportEscalationInteractionUpdateDocument = gql`
	mutation AiAssistantSupportEscalationInteractionUpdate(
		$requestId: Uuid!
		$input: AiAssistantSupportEscalationInteractionUpdateInput!
	) {
		aiAssistantSupportEscalationInteractionUpdate(requestId: $requestId, input: $input) {
			userErrors {
				message
				path
			}
		}
	}
`;

interface SupportEscalationOptionsProps {
	/** The first message of the support conversation. */
	message: string;
	requestId: string;
	actionFollowups: readonly Followup[];
}

/** Buttons to reach a human; each leads to another team. */
export function SupportEscalationOptions({
	message,
	requestId,
	actionFollowups,
}: SupportEscalationOptionsProps) {
	const [pressed, setPressed] = useState<string>();
	const { startChatWithSuccess, loading } = useStartChatWithSuccess(message, requestId);
	const [noteConversation] = useMutation(AI_ASSISTANT_SUPPORT_ESCALATION_INTERACTION_UPDATE);

	const start = async (prompt: string) => {
		setPressed(prompt);
		const source = actionFollowups.find((one) => one.prompt === prompt)?.metadata ?? undefined;
		trackBriskoAssistant({ name: "chat_with_success_pressed", requestId, source });
		const intercomConversationId = await startChatWithSuccess(source);
		if (intercomConversationId)
			// Only statistics use this, so a failure is ignored.
			noteConversation({ variables: { requestId, input: { intercomConversationId } } }).catch(
				() => undefined,
			);
	};
	return (
		<FollowupPills
			prompts={actionFollowups.map(({ displayText, prompt }) => ({
				displayText,
				prompt,
				loading: loading && prompt === pressed,
				disabled: loading && prompt !== pressed,
			}))}
			onPillClick={({ message }) => void start(message)}
		/>
	);
}

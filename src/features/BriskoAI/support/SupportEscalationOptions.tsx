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
	const [pressedPrompt, setPressedPrompt] = useState<string>();
	const { startChatWithSuccess, loading } = useStartChatWithSuccess(message, requestId);
	const [saveSupportConversationId] = useMutation(
		AI_ASSISTANT_SUPPORT_ESCALATION_INTERACTION_UPDATE,
	);

	const startSupportChat = async (prompt: string) => {
		setPressedPrompt(prompt);
		const source =
			actionFollowups.find((followup) => followup.prompt === prompt)?.metadata ?? undefined;
		trackBriskoAssistant({ name: "chat_with_success_pressed", requestId, source });
		const intercomConversationId = await startChatWithSuccess(source);
		if (!intercomConversationId) return;
		// Only statistics use this, so a failure is ignored.
		saveSupportConversationId({
			variables: { requestId, input: { intercomConversationId } },
		}).catch(() => undefined);
	};
	return (
		<FollowupPills
			prompts={actionFollowups.map(({ displayText, prompt }) => ({
				displayText,
				prompt,
				loading: loading && prompt === pressedPrompt,
				disabled: loading && prompt !== pressedPrompt,
			}))}
			onPillClick={({ message }) => void startSupportChat(message)}
		/>
	);
}

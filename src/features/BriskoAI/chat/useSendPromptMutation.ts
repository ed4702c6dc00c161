import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { Interaction } from "@/graphql/enums";
import { messages } from "../messages";
import type { ChatMessage } from "./chatMessage";
import type { AiAssistantSendPromptDocument } from "./useSendPromptMutation.generated";

const AI_ASSISTANT_SEND_PROMPT: AiAssistantSendPromptDocument = gql`
	mutation AiAssistantSendPrompt(
		$conversationId: Uuid!
		$requestId: Uuid!
		$input: AiAssistantPromptInput!
	) {
		aiAssistantPrompt(conversationId: $conversationId, input: $input, requestId: $requestId) {
			userErrors {
				message
				path
			}
		}
	}
`;

/** Sends a question. The answer arrives through the subscription. Resolves with an error message, if any. */
export function useSendPromptMutation(conversationId: string) {
	const { formatMessage } = useIntl();
	const [send] = useMutation(AI_ASSISTANT_SEND_PROMPT);
	return async ({
		requestId,
		text,
		supportEscalationPrompt,
	}: ChatMessage): Promise<string | undefined> => {
		const input = {
			origin: { interaction: Interaction.CHATBOT },
			prompt: text,
			supportEscalationPrompt,
		};
		try {
			const { data } = await send({ variables: { conversationId, requestId, input } });
			const reasons = data?.aiAssistantPrompt?.userErrors ?? [];
			return reasons.map(({ message }) => message).join(", ") || undefined;
		} catch {
			return formatMessage(messages.unexpectedError);
		}
	};
}

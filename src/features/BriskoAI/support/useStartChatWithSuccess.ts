import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { IntercomConversationRoute } from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { recordError } from "@/utils/logging";
import { supportChat } from "@/utils/supportChat";
import type {
	AiAssistantContextHandOffDocument,
	IntercomConversationCreateDocument,
} from "./useStartChatWithSuccess.generated";

const INTERCOM_CONVERSATION_CREATE: IntercomConversationCreateDocument = gql`
	mutation IntercomConversationCreate($input: IntercomConversationCreateInput!) {
		intercomConversationCreate(input: $input) {
			conversationId
		}
	}
`;

const AI_ASSISTANT_CONTEXT_HAND_OFF: AiAssistantContextHandOffDocument = gql`
	mutation AiAssistantContextHandOff($input: AiAssistantContextHandOffInput!, $requestId: Uuid!) {
		aiAssistantContextHandOff(input: $input, requestId: $requestId) {
			userErrors {
				message
				path
			}
		}
	}
`;

/**
 * Takes the user from the assistant to the support chat, where the team sees the conversation so far. If a step
 * fails, the support chat opens with a new message.
 */
export function useStartChatWithSuccess(message: string, requestId: string) {
	const { setActiveState } = useBriskoAIView();
	const [createConversation] = useMutation(INTERCOM_CONVERSATION_CREATE);
	const [handOffContext] = useMutation(AI_ASSISTANT_CONTEXT_HAND_OFF);

	const openConversation = async (conversationRouting: IntercomConversationRoute) => {
		const { data } = await createConversation({
			variables: {
				input: {
					uniqueIdentifier: requestId,
					userInitiatedMessage: message,
					conversationRouting,
				},
			},
		});
		const intercomConversationId = data?.intercomConversationCreate?.conversationId;
		if (!intercomConversationId) return undefined;
		await handOffContext({ variables: { requestId, input: { intercomConversationId } } }).catch(
			recordError,
		);
		await supportChat.showConversation(intercomConversationId);
		return intercomConversationId;
	};

	/** Resolves with the id of the conversation that was opened, if any. */
	const [startChatWithSuccess, loading] = useOneAtATime(
		async (route: string = IntercomConversationRoute.SUPPORT): Promise<string | undefined> => {
			// The route is the service's own, from the metadata of an answer.
			const conversationRouting = route as IntercomConversationRoute;
			const openedConversationId = await openConversation(conversationRouting).catch(recordError);
			if (!openedConversationId) await supportChat.showNewMessage(message).catch(recordError);
			// Closes only the assistant: the screen below stays as it is.
			setActiveState({ active: false });
			return openedConversationId || undefined;
		},
	);
	return { startChatWithSuccess, loading };
}

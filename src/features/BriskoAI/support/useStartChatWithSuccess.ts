import { gql, type TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { IntercomConversationRoute } from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { recordError } from "@/utils/logging";
import { supportChat } from "@/utils/supportChat";
import type {
	AiAssistantContextHandOffMutation,
	AiAssistantContextHandOffMutationVariables,
	IntercomConversationCreateMutation,
	IntercomConversationCreateMutationVariables,
} from "./useStartChatWithSuccess.generated";

const INTERCOM_CONVERSATION_CREATE: TypedDocumentNode<
	IntercomConversationCreateMutation,
	IntercomConversationCreateMutationVariables
> = gql`
	mutation IntercomConversationCreate($input: IntercomConversationCreateInput!) {
		intercomConversationCreate(input: $input) {
			conversationId
		}
	}
`;

const AI_ASSISTANT_CONTEXT_HAND_OFF: TypedDocumentNode<
	AiAssistantContextHandOffMutation,
	AiAssistantContextHandOffMutationVariables
> = gql`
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
 * Leads from the assistant to a person at the support chat, who is told what was said before. Whatever
 * fails on the way, there is a message to write at its end.
 */
export function useStartChatWithSuccess(message: string, requestId: string) {
	const { setActiveState } = useBriskoAIView();
	const [createConversation] = useMutation(INTERCOM_CONVERSATION_CREATE);
	const [handOffContext] = useMutation(AI_ASSISTANT_CONTEXT_HAND_OFF);

	const open = async (conversationRouting: IntercomConversationRoute) => {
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

	/** Resolves with the conversation that it has shown, if any. */
	const [startChatWithSuccess, loading] = useOneAtATime(
		async (route: string = IntercomConversationRoute.SUPPORT): Promise<string | undefined> => {
			const shown = await open(route as IntercomConversationRoute).catch(recordError);
			if (!shown) await supportChat.showNewMessage(message).catch(recordError);
			// What lies under the assistant stays as it is.
			setActiveState({ active: false });
			return shown || undefined;
		},
	);
	return { startChatWithSuccess, loading };
}

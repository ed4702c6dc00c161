import { gql } from "@apollo/client";
import { useCallback } from "react";
import { useRetryableMutation } from "@/graphql/offline";
import { voiceTelemetry } from "../voiceTelemetry";
import type { AiAssistantClientConversationStoreDocument } from "./useVoiceAIConversationSubmit.generated";
import type { ConversationData } from "./VoiceAIConversationRecorder";

const AI_ASSISTANT_CLIENT_CONVERSATION_STORE: AiAssistantClientConversationStoreDocument = gql`
	mutation AiAssistantClientConversationStore($input: AiAssistantClientConversationStoreInput!) {
		aiAssistantClientConversationStore(input: $input) {
			userErrors {
				message
				path
			}
		}
	}
`;

const STORE_ERROR = "AI Assistant Client Conversation Store error";

/** Stores what was said. Offline, it waits for a connection as long as the app runs. Never rejects. */
export function useVoiceAIConversationSubmit() {
	const [store] = useRetryableMutation(AI_ASSISTANT_CLIENT_CONVERSATION_STORE);
	const storeConversation = useCallback(
		async (input: ConversationData): Promise<{ errors: string[] }> => {
			try {
				const { data } = await store({ variables: { input } });
				const errors = data?.aiAssistantClientConversationStore?.userErrors ?? [];
				const userErrorMessages = errors.map(({ message }) => message);
				const userErrorPaths = errors.map(({ path }) => path?.join(".") ?? "");
				if (errors.length)
					voiceTelemetry.recordError(STORE_ERROR, { userErrorMessages, userErrorPaths });
				return { errors: userErrorMessages };
			} catch (error) {
				voiceTelemetry.recordError(STORE_ERROR, error);
				return { errors: ["Failed to store conversation data"] };
			}
		},
		[store],
	);
	return { storeConversation };
}

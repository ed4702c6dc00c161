import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	AiAssistantFeedbackCreateMutation,
	AiAssistantFeedbackCreateMutationVariables,
} from "./createFeedbackDocument.generated";

/** What somebody thinks of an answer, or of a whole talk. */
export const AI_ASSISTANT_CREATE_FEEDBACK: TypedDocumentNode<
	AiAssistantFeedbackCreateMutation,
	AiAssistantFeedbackCreateMutationVariables
> = gql`
	mutation AiAssistantFeedbackCreate(
		$conversationId: Uuid
		$requestId: Uuid
		$voiceConversationUuid: Uuid
		$input: AiAssistantFeedbackCreateInput!
	) {
		aiAssistantFeedbackCreate(
			conversationId: $conversationId
			requestId: $requestId
			voiceConversationUuid: $voiceConversationUuid
			input: $input
		) {
			userErrors {
				message
				path
			}
		}
	}
`;

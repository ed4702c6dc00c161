import { gql } from "@apollo/client";
import type { AiAssistantFeedbackCreateDocument } from "./createFeedbackDocument.generated";

/** Stores the user's rating of an answer or of a whole conversation. */
export const AI_ASSISTANT_CREATE_FEEDBACK: AiAssistantFeedbackCreateDocument = gql`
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

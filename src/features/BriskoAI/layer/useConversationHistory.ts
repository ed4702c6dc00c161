import { gql } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import {
	type AiAssistantConversationIntent,
	AiAssistantUnifiedConversationOutputFormat,
} from "@/graphql/enums";
import type { Modality } from "@/providers/BriskoAIView";
import type {
	UnifiedConversationHistoryDocument,
	UnifiedConversationHistoryQuery,
} from "./useConversationHistory.generated";

const CONVERSATION_HISTORY_QUERY: UnifiedConversationHistoryDocument = gql`
	query UnifiedConversationHistory(
		$intent: AiAssistantConversationIntent!
		$outputFormat: AiAssistantUnifiedConversationOutputFormat!
	) {
		aiAssistantUnifiedConversationHistory(intent: $intent, outputFormat: $outputFormat) {
			conversationId
			messages {
				__typename
				... on AiAssistantUnifiedConversationRequest {
					requestId: requestUuid
					createdAt
					text
					source
				}
				... on AiAssistantUnifiedConversationResponse {
					responseId: requestUuid
					createdAt
					text
					source
					footnotes
					referencedObjects {
						textRepresentation
						type
						encodedId
					}
					followups {
						displayText
						prompt
					}
					actions {
						intent
						metadata
						followups {
							displayText
							prompt
						}
					}
					visuals {
						__typename
						... on AiAssistantImage {
							altText
							imageUrl
							title
							supportingLinkUrl
						}
						... on AiAssistantVideo {
							summary
							url
							thumbnailUrl
						}
					}
					errors
				}
				... on AiAssistantUnifiedConversationToolCallRequest {
					toolCallRequestId
					createdAt
					name
					arguments
					callId
				}
				... on AiAssistantUnifiedConversationToolCallResponse {
					toolCallResponseId
					createdAt
					output
					callId
				}
			}
		}
	}
`;

export type HistoryMessage = NonNullable<
	UnifiedConversationHistoryQuery["aiAssistantUnifiedConversationHistory"]
>["messages"][number];

/** The conversation so far, always from the network, since it may also be continued in the office. */
export function useConversationHistory({
	intent,
	modality,
}: {
	intent: AiAssistantConversationIntent;
	modality: Modality;
}) {
	const { data, error, loading, refetch } = useQuery(CONVERSATION_HISTORY_QUERY, {
		variables: { intent, outputFormat: AiAssistantUnifiedConversationOutputFormat[modality] },
		// No other query uses these messages, and writing a thousand of them to the cache is slow.
		fetchPolicy: "no-cache",
	});
	return { data, error, loading, refetch };
}

import { gql, type TypedDocumentNode } from "@apollo/client";
import { useSubscription } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { recordError } from "@/utils/logging";
import { buildConversationListItem, type ChatMessage } from "./chatMessage";
import type {
	AiAssistantSubscription,
	AiAssistantSubscriptionVariables,
} from "./useChatSubscription.generated";

const AI_ASSISTANT_MESSAGE_DATA = gql`
	fragment AiAssistantMessageData on AiAssistantMessage {
		requestId
		content {
			__typename
			... on AiAssistantPromptRequest {
				prompt
			}
			... on AiAssistantPromptResponse {
				response
				footnotes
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
				followups {
					displayText
					prompt
				}
				explanation {
					... on AiAssistantQuestionInterpretation {
						body
						boilerplate
					}
				}
				errors
				actions {
					metadata
					intent
					followups {
						displayText
						prompt
						metadata
					}
				}
				referencedObjects {
					encodedId
					textRepresentation
					type
				}
			}
			... on AiAssistantPartialResponse {
				response
			}
		}
	}
`;

const AI_ASSISTANT_SUBSCRIPTION: TypedDocumentNode<
	AiAssistantSubscription,
	AiAssistantSubscriptionVariables
> = gql`
	subscription AiAssistant($conversationId: Uuid!) {
		aiAssistantMessages(conversationId: $conversationId) {
			...AiAssistantMessageData
		}
	}
	${AI_ASSISTANT_MESSAGE_DATA}
`;

/** Some networks let no socket through; there the app goes on trying. */
const PATIENCE = 10_000;

/** Hears every message of a conversation: questions, growing answers, whole ones. */
export function useChatSubscription(
	conversationId: string,
	onMessage: (message: ChatMessage) => void,
) {
	const [isListening, setIsListening] = useState(false);
	const [isOutOfReach, setIsOutOfReach] = useState(false);
	const [error, setError] = useState<Error>();
	useEffect(() => {
		const timer = setTimeout(setIsOutOfReach, PATIENCE, true);
		return () => clearTimeout(timer);
	}, []);
	const { restart } = useSubscription(AI_ASSISTANT_SUBSCRIPTION, {
		variables: { conversationId },
		// Not every service begins with a message.
		context: { hearsOfEnd: true, onListening: () => setIsListening(true) },
		// Of several messages at once the result would be the last one only.
		ignoreResults: true,
		onData({ data: { data } }) {
			const news = data?.aiAssistantMessages;
			const message = news && buildConversationListItem(news);
			if (message) onMessage(message);
		},
		onError(failure) {
			recordError(failure);
			setError(failure);
		},
	});
	return {
		isListening,
		/** Nothing that the service says comes through. */
		isOutOfReach: isOutOfReach && !isListening && !error,
		error,
		listenAgain() {
			setError(undefined);
			restart();
		},
	};
}

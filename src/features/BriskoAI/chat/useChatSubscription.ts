import { gql } from "@apollo/client";
import { useSubscription } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { recordError } from "@/utils/logging";
import { buildConversationListItem, type ChatMessage } from "./chatMessage";
import type { AiAssistantDocument } from "./useChatSubscription.generated";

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

const AI_ASSISTANT_SUBSCRIPTION: AiAssistantDocument = gql`
	subscription AiAssistant($conversationId: Uuid!) {
		aiAssistantMessages(conversationId: $conversationId) {
			...AiAssistantMessageData
		}
	}
	${AI_ASSISTANT_MESSAGE_DATA}
`;

/** Some networks block WebSockets. After this time the user is told, while the app keeps retrying. */
const CONNECTION_NOTICE_DELAY_MS = 10_000;

/** Subscribes to all messages of a conversation: questions, partial answers and whole answers. */
export function useChatSubscription(
	conversationId: string,
	onMessage: (message: ChatMessage) => void,
) {
	const [isListening, setIsListening] = useState(false);
	const [hasTimedOut, setHasTimedOut] = useState(false);
	const [error, setError] = useState<Error>();
	useEffect(() => {
		const timer = setTimeout(() => setHasTimedOut(true), CONNECTION_NOTICE_DELAY_MS);
		return () => clearTimeout(timer);
	}, []);
	const { restart } = useSubscription(AI_ASSISTANT_SUBSCRIPTION, {
		variables: { conversationId },
		// Some services send no first message, so a confirmed subscription counts as ready.
		context: { failsOnRefusal: true, onListening: () => setIsListening(true) },
		// Rendered results would show only the last of several simultaneous messages.
		ignoreResults: true,
		onData({ data: { data } }) {
			const receivedMessage = data?.aiAssistantMessages;
			if (!receivedMessage) return;
			const message = buildConversationListItem(receivedMessage);
			if (message) onMessage(message);
		},
		onError(subscriptionError) {
			recordError(subscriptionError);
			setError(subscriptionError);
		},
	});
	return {
		isListening,
		/** Whether the subscription can't connect. */
		isUnreachable: hasTimedOut && !isListening && !error,
		error,
		restartSubscription() {
			setError(undefined);
			restart();
		},
	};
}

/*
 * Opens the stream on which the agent's plans, results and errors for one conversation arrive, and
 * passes them to a listener. Updates of all its tasks share the stream, and the interaction key
 * says which task each belongs to. Errors of either kind lead to onEnd.
 */
import { type ApolloClient, gql } from "@apollo/client";
import type {
	AiAssistantRealtimeVoiceDocument,
	AiAssistantRealtimeVoiceSubscription,
} from "./subscribeToDelegate.generated";

const AI_ASSISTANT_SUBSCRIPTION_REALTIME_VOICE: AiAssistantRealtimeVoiceDocument = gql`
	subscription AiAssistantRealtimeVoice($sessionId: String!) {
		aiAssistant(sessionId: $sessionId) {
			interactionKey
			update {
				__typename
				... on AiAssistantResult {
					response
					references {
						encodedId
						type
					}
					metadata {
						intent
					}
				}
				... on AiAssistantPlan {
					steps
				}
				... on AiAssistantError {
					message
				}
			}
		}
	}
`;

type DelegateProgress = NonNullable<AiAssistantRealtimeVoiceSubscription["aiAssistant"]>;
/**
 * A union by __typename: checking it narrows an update to a plan, a result or an error.
 */
export type DelegateUpdate = NonNullable<DelegateProgress["update"]>;
export type DelegateResult = Extract<DelegateUpdate, { __typename: "AiAssistantResult" }>;

export interface DelegateListener {
	/** Called when the subscription has started: from now on no update is missed. */
	onListening(): void;
	/**
	 * May come several times for one key, for example a plan first and the result later.
	 */
	onUpdate(interactionKey: string, update: DelegateUpdate): void;
	/** Called when the service refuses the subscription: no updates will come. */
	onEnd(error: Error): void;
}

/** Subscribes to updates on one conversation's tasks. Returns the function that unsubscribes. */
export function subscribeToDelegate(
	apiClient: ApolloClient,
	sessionId: string,
	{ onListening, onUpdate, onEnd }: DelegateListener,
): () => void {
	// Nothing here calls onListening directly: it travels in the context, which Apollo hands to
	// its links, and so does failsOnRefusal. A link that drops them would leave the listener
	// waiting.
	const subscription = apiClient
		.subscribe({
			query: AI_ASSISTANT_SUBSCRIPTION_REALTIME_VOICE,
			variables: { sessionId },
			context: { onListening, failsOnRefusal: true },
		})
		.subscribe({
			next({ data, error }) {
				// An error can come with a delivered value as well as through the error callback
				// below, so both are passed on. String keeps the kind of error in the message,
				// such as "TypeError: failed".
				if (error) return onEnd(new Error(String(error)));
				const progress = data?.aiAssistant;
				// Messages without an update are skipped, so the listener never has to deal with
				// null.
				if (progress?.update?.__typename) onUpdate(progress.interactionKey, progress.update);
			},
			error: (error) => onEnd(new Error(String(error))),
		});
	return () => subscription.unsubscribe();
}

/*
 * Sends one task to the service's agent and turns whatever happens into one of three outcomes:
 * accepted, refused with a message, or unsure. Acceptance isn't the task's result, which arrives
 * later through subscribeToDelegate. Failures are recorded in the telemetry and returned, not
 * thrown.
 */
import { type ApolloClient, gql } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { voiceTelemetry } from "../voiceTelemetry";
import type { AiAssistantDelegateDocument } from "./performAiAssistantDelegate.generated";

const AI_ASSISTANT_DELEGATE: AiAssistantDelegateDocument = gql`
	mutation AiAssistantDelegate($task: String!, $sessionId: String!, $interactionKey: String!) {
		aiAssistantDelegate(
			input: { task: $task }
			sessionId: $sessionId
			interactionKey: $interactionKey
		) {
			userErrors {
				message
				path
			}
		}
	}
`;

const TASK_FAILED = "Failed to delegate task. The specified task could not be completed.";

/** `isUnsure`: no answer came, but the service may be working on the task. */
type DelegateOutcome = { interactionKey: string } | { error: string } | { isUnsure: true };

/** Hands a task to the service's own agent. Never rejects. */
export async function performAiAssistantDelegate(
	apiClient: ApolloClient,
	task: string,
	sessionId: string,
	interactionKey: string,
): Promise<DelegateOutcome> {
	try {
		const { data } = await apiClient.mutate({
			mutation: AI_ASSISTANT_DELEGATE,
			variables: { task, sessionId, interactionKey },
		});
		const userErrors = data?.aiAssistantDelegate?.userErrors ?? [];
		const [firstUserError] = userErrors;
		// Without user errors the task counts as handed over, and the caller gets back the key
		// that it passed in.
		if (!firstUserError) return { interactionKey };
		// All messages and paths are recorded, a path such as ["input", "task"] as "input.task",
		// but only the first message is returned.
		voiceTelemetry.recordError("AI Assistant Delegate error:", {
			userErrorMessages: userErrors.map(({ message }) => message),
			userErrorPaths: userErrors.map(({ path }) => path.join(".")),
		});
		return { error: firstUserError.message };
	} catch (error) {
		voiceTelemetry.recordError("AI Assistant Delegate error:", error);
		// GraphQL errors mean that the service has answered, so the task counts as failed. After
		// anything else, such as a lost connection, the request may still have arrived, and
		// reporting a failure could lead to the task being done twice.
		if (!CombinedGraphQLErrors.is(error)) return { isUnsure: true };
		return { error: TASK_FAILED };
	}
}

/*
 * Offers the model a tool that sends the user's sentiment and words to the server, tied to the
 * current voice conversation. The handler maps the sentiment to the GraphQL enum, runs the
 * mutation, and answers with a success flag and an instruction for what to say next. Failures are
 * recorded with their reason, while the model gets a general message.
 */
import { useMutation } from "@apollo/client/react";
import { AiAssistantFeedbackSentiment } from "@/graphql/enums";
import { recordError } from "@/utils/logging";
import { AI_ASSISTANT_CREATE_FEEDBACK } from "../../feedback/createFeedbackDocument";
import { TOOL_NAMES } from "./catalogue";
import type { ToolDefinition } from "./ToolManager";
import { useTool } from "./useTool";

/**
 * The keys are what the model may send. They also fill the schema's enum and the error text below,
 * so a new sentiment is added here alone.
 */
const sentiments: Record<string, AiAssistantFeedbackSentiment | undefined> = {
	helpful: AiAssistantFeedbackSentiment.HELPFUL,
	not_helpful: AiAssistantFeedbackSentiment.NOT_HELPFUL,
};

const createFeedbackDefinition: ToolDefinition = {
	name: TOOL_NAMES.CREATE_FEEDBACK_TOOL_NAME,
	completesConversationalDialogue: false,
	description: [
		"Stores the user's feedback about you, the assistant.",
		"Use this tool when the user says how helpful you were, or answers your question about it. Never make feedback up.",
	].join("\n"),
	parameters: {
		type: "object",
		properties: {
			sentiment: {
				type: "string",
				enum: Object.keys(sentiments),
				description: "Whether the user found you helpful",
			},
			feedback: { type: "string", description: "What the user said about it, in their words" },
		},
		required: ["sentiment", "feedback"],
	},
};

const buildFailure = (message: string) => ({ success: false, message });

/** Sends the user's feedback on the conversation, once the conversation has an id. */
export function useCreateFeedbackTool(conversationUuid: string | undefined): void {
	// With this policy, GraphQL errors arrive in `error` next to `data` instead of rejecting, and
	// are handled below.
	const [send] = useMutation(AI_ASSISTANT_CREATE_FEEDBACK, { errorPolicy: "all" });
	useTool(
		createFeedbackDefinition,
		async ({ sentiment: givenSentiment, feedback }) => {
			try {
				// A value outside the table gives undefined. The error thrown for it ends in the
				// catch below, so its text is recorded but not sent to the model.
				const sentiment = sentiments[String(givenSentiment)];
				if (!sentiment)
					throw new Error(
						`Invalid sentiment: ${givenSentiment}. Must be one of: ${Object.keys(sentiments).join(", ")}`,
					);
				const input = { sentiment, comment: String(feedback ?? "") };
				const { data, error } = await send({
					variables: { input, voiceConversationUuid: conversationUuid },
				});
				const userErrors = data?.aiAssistantFeedbackCreate?.userErrors;
				// If the mutation has answered with a list of user errors, that list decides: an
				// empty one gives undefined, which means success. `error` counts only when there
				// is no such list.
				const failure = userErrors ? userErrors[0] : error;
				if (!failure)
					return {
						success: true,
						message:
							"Successfully submitted feedback. Respond with sincere appreciation tailored to the sentiment.",
					};
				recordError(`Failed to submit the feedback due to: ${failure.message}`);
				return buildFailure(
					"Failed to submit the feedback. IMPORTANT: You MUST tell the user to try again later.",
				);
			} catch (error) {
				const reason = error instanceof Error ? error.message : "An unknown error occurred";
				recordError(`An error occurred while submitting feedback: ${reason}`);
				return buildFailure(
					"Error while submitting feedback. You MUST tell the user to try again later.",
				);
			}
		},
		Boolean(conversationUuid),
	);
}

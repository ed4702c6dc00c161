import { recordError } from "@/utils/logging";
import { messages } from "./messages";
import type { AiAssistantTextReviseMutation } from "./useTextRewrite.generated";

/** The assistant's answer if a text is too long for it. */
const SUGGEST_NEW_CONVERSATION_ERROR = "Try creating a new conversation.";

/** An error whose message can be shown to the user. */
export class TextRewriteError extends Error {}

type FormatMessage = (message: (typeof messages)[keyof typeof messages]) => string;

/** Decodes "&amp;" to "&". Nothing in the text is treated as markup. */
async function decodeReferences(text: string): Promise<string> {
	const { parseDocument } = await import("htmlparser2");
	const { children } = parseDocument(text.replaceAll("<", "&lt;"));
	return children.map((node) => ("data" in node ? node.data : "")).join("");
}

/** Extracts the new text from the assistant's answer. */
export async function parseRewrittenTextFromResponse(
	response: AiAssistantTextReviseMutation,
	formatMessage: FormatMessage,
	decodeHTMLEntities: boolean,
): Promise<string> {
	const reportError = (description: string, details: Record<string, unknown>) => {
		recordError(new Error(`TextRewrite: ${description}`), details);
		return new TextRewriteError(formatMessage(messages.genericError));
	};
	const content = response.data?.message?.content;
	if (content?.__typename !== "AiAssistantTextReviseExchange")
		throw reportError("Unexpected GraphQL Content Type", { __typename: content?.__typename ?? "" });
	const { errors, revision } = content;
	if (errors.some((error) => error.includes(SUGGEST_NEW_CONVERSATION_ERROR)))
		throw new TextRewriteError(formatMessage(messages.messageTooLongError));
	if (errors.length || !revision)
		throw reportError("GraphQL Errors", { contentErrors: errors, isMissingText: !revision });
	return decodeHTMLEntities ? decodeReferences(revision) : revision;
}

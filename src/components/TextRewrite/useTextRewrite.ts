import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { useState } from "react";
import type {
	AiAssistantTextReviseContentType,
	AiAssistantTextReviseOperation,
} from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { randomUUID } from "@/platform/uuid";
import type { AiAssistantTextReviseDocument } from "./useTextRewrite.generated";

const AI_ASSISTANT_TEXT_REWRITE: AiAssistantTextReviseDocument = gql`
	mutation AiAssistantTextRevise($conversationId: Uuid!, $input: AiAssistantTextReviseInput!) {
		data: aiAssistantTextRevise(conversationId: $conversationId, input: $input) {
			message {
				content {
					__typename
					... on AiAssistantTextReviseExchange {
						errors
						operation
						submission
						revision
						contentType
					}
				}
			}
			userErrors {
				message
				path
			}
		}
	}
`;

interface TextRewriteOptions {
	contentType: AiAssistantTextReviseContentType;
	additionalInstructions?: unknown;
}

/** Lets the assistant rewrite texts. All texts of one button belong to the same conversation. */
export function useTextRewrite({ contentType, additionalInstructions }: TextRewriteOptions) {
	const [conversationId] = useState(randomUUID);
	const [revise] = useMutation(AI_ASSISTANT_TEXT_REWRITE);
	const rewriteText = (request: {
		operation: AiAssistantTextReviseOperation;
		submission: string;
	}) =>
		apolloFormSubmitPromise(() =>
			revise({
				variables: {
					conversationId,
					input: {
						...request,
						contentType,
						additionalInstructions:
							additionalInstructions === undefined
								? undefined
								: JSON.stringify(additionalInstructions),
					},
				},
			}),
		);
	return { rewriteText };
}

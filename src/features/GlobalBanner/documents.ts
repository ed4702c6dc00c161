import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	AttentionGlobalMessagesQuery,
	GlobalMessagesDismissMutation,
	GlobalMessagesDismissMutationVariables,
} from "./documents.generated";

const GLOBAL_MESSAGE_FRAGMENT = gql`
	fragment GlobalMessageFragment on GlobalMessage {
		action {
			deepLink
			label
			external
		}
		dismissable
		id
		message
		postMessageLink {
			message
			url
			urlLabel
		}
		type
	}
`;

export const ATTENTION_GLOBAL_MESSAGES_QUERY: TypedDocumentNode<AttentionGlobalMessagesQuery> = gql`
	query AttentionGlobalMessages {
		attention {
			globalMessages {
				nodes {
					...GlobalMessageFragment
				}
			}
		}
	}
	${GLOBAL_MESSAGE_FRAGMENT}
`;

export const DISMISS_GLOBAL_MESSAGE_MUTATION: TypedDocumentNode<
	GlobalMessagesDismissMutation,
	GlobalMessagesDismissMutationVariables
> = gql`
	mutation globalMessagesDismiss($id: String!) {
		globalMessageDismiss(id: $id) {
			errors {
				message
				path
			}
			messages {
				nodes {
					...GlobalMessageFragment
				}
			}
		}
	}
	${GLOBAL_MESSAGE_FRAGMENT}
`;

import { gql } from "@apollo/client";
import type {
	AttentionGlobalMessagesDocument,
	GlobalMessagesDismissDocument,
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

export const ATTENTION_GLOBAL_MESSAGES_QUERY: AttentionGlobalMessagesDocument = gql`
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

export const DISMISS_GLOBAL_MESSAGE_MUTATION: GlobalMessagesDismissDocument = gql`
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

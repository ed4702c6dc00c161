import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	UnreadConversationsQueryQuery,
	UpdateUnreadConversationsSubscription,
} from "./unreadDocuments.generated";

export const UNREAD_CONVERSATIONS_QUERY: TypedDocumentNode<UnreadConversationsQueryQuery> = gql`
	query UnreadConversationsQuery {
		unreadConversations {
			totalCount
		}
	}
`;

export const UNREAD_CONVERSATIONS_SUBSCRIPTION_QUERY: TypedDocumentNode<UpdateUnreadConversationsSubscription> = gql`
	subscription UpdateUnreadConversations {
		unreadConversations {
			totalCount
		}
	}
`;

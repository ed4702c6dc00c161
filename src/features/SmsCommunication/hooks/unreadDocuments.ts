import { gql } from "@apollo/client";
import type {
	UnreadConversationsQueryDocument,
	UpdateUnreadConversationsDocument,
} from "./unreadDocuments.generated";

export const UNREAD_CONVERSATIONS_QUERY: UnreadConversationsQueryDocument = gql`
	query UnreadConversationsQuery {
		unreadConversations {
			totalCount
		}
	}
`;

export const UNREAD_CONVERSATIONS_SUBSCRIPTION_QUERY: UpdateUnreadConversationsDocument = gql`
	subscription UpdateUnreadConversations {
		unreadConversations {
			totalCount
		}
	}
`;

import { gql } from "@apollo/client";
import type {
	AiReceptionistSmsStateDocument,
	AiReceptionistSmsStateEditDocument,
	AiReceptionistSmsStateUpdateSubscriptionDocument,
	ConversationMessageDocument,
	ConversationMessagesDocument,
	ConversationReadDocument,
	ConversationUnreadDocument,
	SendMessageDocument,
} from "./chat.generated";

const messageData = gql`
	fragment ImageVariantParts on ImageVariant {
		url
		contentType
		fileName
		fileSize
		width
		height
		__typename
	}
	fragment messageData on MessageInterface {
		id
		content
		internalContactObject {
			... on Client {
				id
				clientName: name
			}
			... on AiReceptionist {
				id
				assistantName: name
			}
			... on User {
				id
				name {
					first
					full
				}
			}
		}
		subject
		direction
		status
		commType
		timestamp
		automated
		channel
		clientGeneratedId
		linkableWorkObject {
			__typename
			... on Invoice {
				id
			}
			... on Quote {
				id
			}
			... on Job {
				id
			}
			... on Request {
				id
			}
		}
		... on EmailMessage {
			ccEmails
			toEmails
		}
		... on TextMessage {
			images {
				thumbnail: variant(variant: THUMBNAIL) {
					...ImageVariantParts
				}
				small: variant(variant: SMALL) {
					...ImageVariantParts
				}
				medium: variant(variant: MEDIUM) {
					...ImageVariantParts
				}
				large: variant(variant: LARGE) {
					...ImageVariantParts
				}
			}
			files {
				nodes {
					url
					contentType
				}
			}
		}
		externalContactObject {
			... on Client {
				id
				clientName: name
			}
			... on AiReceptionist {
				id
				assistantName: name
			}
			... on User {
				id
				name {
					full
				}
			}
		}
	}
`;

/** The response to sending a text. The chat shows the subscription's copy instead. */
const smsMessageData = gql`
	fragment smsMessageData on SMSMessage {
		id
		message
		sender {
			name
			id
			phoneNumber {
				raw
				friendly
			}
		}
		direction
		status
		type
		sentAt
		briskoLink
		linkableWorkObject {
			__typename
			... on Invoice {
				id
			}
			... on Quote {
				id
			}
			... on Job {
				id
			}
			... on Request {
				id
			}
		}
		media {
			contentType
			contentLocation
		}
	}
`;

export const SINGLE_CONVERSATION_QUERY: ConversationMessagesDocument = gql`
	query ConversationMessages($id: EncodedId!, $cursor: String) {
		conversation(id: $id) {
			id
			messages(first: 20, after: $cursor) {
				edges {
					cursor
					node {
						...messageData
					}
				}
				pageInfo {
					endCursor
					hasNextPage
					startCursor
				}
			}
			readFlag
			with {
				id
				name
				phoneNumber {
					friendly
					raw
				}
			}
		}
	}
	${messageData}
`;

export const CONVERSATION_MESSAGE_SUBSCRIPTION: ConversationMessageDocument = gql`
	subscription ConversationMessage($conversationId: EncodedId!) {
		conversationMessage(conversationId: $conversationId) {
			message {
				...messageData
			}
		}
	}
	${messageData}
`;

export const SEND_MESSAGE_MUTATION: SendMessageDocument = gql`
	mutation SendMessage(
		$recipient: String!
		$message: String!
		$clientGeneratedId: Uuid
		$imageIds: [EncodedId!]
	) {
		sendSms(
			recipient: $recipient
			message: $message
			clientGeneratedId: $clientGeneratedId
			imageIds: $imageIds
		) {
			message {
				...smsMessageData
			}
			userErrors {
				message
			}
		}
	}
	${smsMessageData}
`;

export const READ_CONVERSATION_MUTATION: ConversationReadDocument = gql`
	mutation ConversationRead($id: EncodedId!) {
		conversationRead(id: $id) {
			conversation {
				id
				readFlag
				with {
					id
					name
					phoneNumber {
						friendly
						raw
					}
				}
			}
			userErrors {
				message
			}
		}
	}
`;

export const UNREAD_CONVERSATION_MUTATION: ConversationUnreadDocument = gql`
	mutation ConversationUnread($id: EncodedId!) {
		conversationUnread(id: $id) {
			conversation {
				id
				readFlag
			}
			userErrors {
				message
			}
		}
	}
`;

export const AI_RECEPTIONIST_SMS_STATE_QUERY: AiReceptionistSmsStateDocument = gql`
	query AiReceptionistSmsState($id: EncodedId!) {
		aiReceptionistSmsState(id: $id) {
			available
			status
		}
	}
`;

export const AI_RECEPTIONIST_SMS_STATE_UPDATE_SUBSCRIPTION: AiReceptionistSmsStateUpdateSubscriptionDocument = gql`
	subscription AiReceptionistSmsStateUpdateSubscription {
		aiReceptionistSmsStateUpdate {
			updated
		}
	}
`;

export const AI_RECEPTIONIST_SMS_STATE_MUTATION: AiReceptionistSmsStateEditDocument = gql`
	mutation AiReceptionistSmsStateEdit($id: EncodedId!, $status: Boolean!) {
		data: aiReceptionistSmsStateEdit(input: { id: $id, status: $status }) {
			success
			userErrors {
				message
				path
			}
		}
	}
`;

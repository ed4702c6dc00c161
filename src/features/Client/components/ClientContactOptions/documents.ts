/*
 * Defines the operations that find or create a text conversation and that list clients' phone
 * numbers. The list comes in pages of 50, continued through `$cursor`.
 */
import { gql } from "@apollo/client";
import type {
	ClientPhonesDocument,
	CreateConversationDocument,
	GetConversationIdDocument,
} from "./documents.generated";

/**
 * Includes conversations without messages, so that one which was created but never used is found
 * too.
 */
export const GET_CONVERSATION_ID_QUERY: GetConversationIdDocument = gql`
	query GetConversationId($externalPhoneNumber: String) {
		conversations(
			filter: { externalPhoneNumber: $externalPhoneNumber, includeEmptyConversations: true }
		) {
			edges {
				node {
					id
				}
				cursor
			}
		}
	}
`;

export const CREATE_CONVERSATION_MUTATION: CreateConversationDocument = gql`
	mutation CreateConversation($recipient: String) {
		smsConversationCreate(recipient: $recipient) {
			conversation {
				id
			}
		}
	}
`;

/**
 * Has to be interpolated into each document that spreads it, as `CLIENT_PHONES_QUERY` does; a
 * spread without its definition makes the query invalid.
 */
export const clientPhoneData = gql`
	fragment clientPhoneData on ClientPhoneNumber {
		id
		description
		friendly
		number
		normalizedPhoneNumber
		client {
			id
			name
		}
	}
`;

/** Clients' numbers that can be texted, for a new message. */
export const CLIENT_PHONES_QUERY: ClientPhonesDocument = gql`
	query ClientPhones($searchTerm: String, $cursor: String) {
		clientPhones(
			searchTerm: $searchTerm
			filter: { smsAllowed: true, smsStopped: false, isValidSmsPhoneNumber: true }
			first: 50
			after: $cursor
		) {
			edges {
				node {
					...clientPhoneData
				}
				cursor
			}
			pageInfo {
				endCursor
				startCursor
				hasNextPage
			}
			totalCount
		}
	}
	${clientPhoneData}
`;

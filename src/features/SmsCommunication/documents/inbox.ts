import { gql } from "@apollo/client";
import type {
	CommunicationSettingsDocument,
	ConversationDocument,
	ConversationsDocument,
	UkKycRegistrationStatusDocument,
} from "./inbox.generated";

const conversationData = gql`
	fragment conversationData on Conversation {
		id
		with {
			name
			id
			phoneNumber {
				raw
				friendly
			}
		}
		messages(first: 1) {
			nodes {
				__typename
				id
				channel
				content
				status
				timestamp
				... on TextMessage {
					images {
						thumbnail: variant(variant: THUMBNAIL) {
							url
						}
					}
					files {
						nodes {
							contentType
						}
					}
				}
				... on EmailMessage {
					toEmails
				}
				... on TextMessage {
					toPhones
				}
			}
		}
		readFlag
		updatedTimestamp
		stopped
		deletedAt
	}
`;

export const CONVERSATIONS_QUERY: ConversationsDocument = gql`
	query Conversations($searchTerm: String, $filter: ConversationFilterAttributes, $cursor: String) {
		conversations(searchTerm: $searchTerm, filter: $filter, first: 20, after: $cursor) {
			edges {
				cursor
				node {
					...conversationData
				}
			}
			pageInfo {
				endCursor
				hasNextPage
				startCursor
			}
		}
	}
	${conversationData}
`;

export const CONVERSATION_SUBSCRIPTION_QUERY: ConversationDocument = gql`
	subscription Conversation {
		conversation {
			conversation {
				...conversationData
			}
		}
	}
	${conversationData}
`;

export const COMMUNICATIONS_SETTINGS: CommunicationSettingsDocument = gql`
	query communicationSettings {
		communicationSettings {
			registrationStatus
		}
	}
`;

export const UK_KYC_REGISTRATION_STATUS_QUERY: UkKycRegistrationStatusDocument = gql`
	query ukKycRegistrationStatus {
		commsUkKycRegistrationDetails {
			registrationRequirement
			registration {
				acknowledgedAt
				status
			}
		}
	}
`;

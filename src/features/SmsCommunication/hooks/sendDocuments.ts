import { gql } from "@apollo/client";
import { ClientPhonesFragment } from "@/graphql/documents";
import type {
	FetchClientPhonesDocument,
	GetSmsTemplateDocument,
	SendBySmsDocument,
} from "./sendDocuments.generated";

export const CLIENT_PHONES_QUERY: FetchClientPhonesDocument = gql`
	query FetchClientPhones(
		$clientId: EncodedId!
		$includeSecondaryContacts: Boolean
		$propertyIds: [EncodedId!]
	) {
		client(id: $clientId) {
			id
			phones(
				filter: {
					includeSecondaryContacts: $includeSecondaryContacts
					propertyIds: $propertyIds
				}
			) {
				...ClientPhones
				contact {
					id
					firstName
					lastName
					role
					isBillingContact
				}
				client {
					id
					name
					role
					isBillingContact
				}
			}
		}
	}
	${ClientPhonesFragment}
`;

export const SEND_BY_SMS_MUTATION: SendBySmsDocument = gql`
	mutation SendBySms(
		$message: String!
		$recipients: [String!]!
		$type: WorkObjectSendMessageType!
		$clientId: EncodedId!
		$attachmentId: EncodedId!
	) {
		data: workObjectSendSms(
			input: {
				message: $message
				recipients: $recipients
				type: $type
				clientId: $clientId
				attachmentId: $attachmentId
			}
		) {
			message
			userErrors {
				message
				path
			}
		}
	}
`;

export const GET_SMS_TEMPLATE: GetSmsTemplateDocument = gql`
	query GetSmsTemplate($attachmentId: EncodedId!, $messageType: SmsMessageTemplate!) {
		commsSmsTemplates(attachmentId: $attachmentId, messageType: $messageType) {
			message
		}
	}
`;

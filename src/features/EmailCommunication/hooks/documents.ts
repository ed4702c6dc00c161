/*
 * Holds the GraphQL operations behind composing an e-mail: reading the client's addresses, the
 * template and the reply-to owners, registering uploaded files, sending, and looking up a quote
 * afterwards. Both mutations alias their payload to `data`, so callers read it under one name
 * whatever the service calls the field. The generated type on each constant isn't checked against
 * the query text, so a changed selection or variable needs regenerated types as well.
 */
import { gql } from "@apollo/client";
import type {
	CreateEmailAttachmentsDocument,
	DefaultEmailQueryWithOwnershipDocument,
	FetchClientEmailsDocument,
	GetEmailTemplateDocument,
	QuoteStateAfterSendDocument,
	SendByEmailDocument,
} from "./documents.generated";

/**
 * A refusal can arrive in an otherwise successful response, as entries in `userErrors`, so an
 * answer alone doesn't prove that the e-mail went out. Leaving out `replyToId` and passing null
 * are different requests: `useSendByEmail` omits it for an unchanged choice and passes null for
 * the company.
 */
export const SEND_BY_EMAIL_MUTATION: SendByEmailDocument = gql`
	mutation SendByEmail(
		$attachPdf: Boolean
		$attachmentId: EncodedId!
		$ccEmails: [String!]
		$clientId: EncodedId!
		$emailAttachmentIds: [EncodedId!]
		$message: String!
		$noteFileIds: [EncodedId!]
		$recipients: [String!]!
		$sendCopy: Boolean
		$subject: String!
		$type: EmailTypes!
		$replyToId: EncodedId
	) {
		data: workObjectSendEmail(
			input: {
				attachPdf: $attachPdf
				attachmentId: $attachmentId
				ccEmails: $ccEmails
				clientId: $clientId
				emailAttachmentIds: $emailAttachmentIds
				message: $message
				noteFileIds: $noteFileIds
				recipients: $recipients
				sendCopy: $sendCopy
				subject: $subject
				type: $type
				replyToId: $replyToId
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

/**
 * Takes an `EmailMessageTemplate`, which is a different enum from the `EmailTypes` used for
 * sending.
 */
export const GET_EMAIL_TEMPLATE: GetEmailTemplateDocument = gql`
	query GetEmailTemplate($attachmentId: EncodedId!, $messageType: EmailMessageTemplate!) {
		commsEmailTemplates(attachmentId: $attachmentId, messageType: $messageType) {
			message
			subject
		}
	}
`;

/**
 * `contact` and `client` sit side by side on an address, each with its own role and billing flag.
 */
export const CLIENT_EMAILS_QUERY: FetchClientEmailsDocument = gql`
	query FetchClientEmails(
		$clientId: EncodedId!
		$includeSecondaryContacts: Boolean
		$propertyIds: [EncodedId!]
	) {
		client(id: $clientId) {
			id
			emails(
				filter: {
					includeSecondaryContacts: $includeSecondaryContacts
					propertyIds: $propertyIds
				}
			) {
				id
				address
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
`;

/**
 * Used for the current owner and for the possible ones, so both have the same shape. A query that
 * spreads it must also interpolate it, or the fragment would be undefined there.
 */
const OwnerInfoFragment = gql`
	fragment ownerInfoFragment on ReplyToOwner {
		id
		name
		email {
			raw
		}
	}
`;

/** The default recipients, and who can receive the reply. */
export const DEFAULT_EMAIL_QUERY_WITH_OWNERSHIP: DefaultEmailQueryWithOwnershipDocument = gql`
	query DefaultEmailQueryWithOwnership(
		$workObjectType: WorkObject
		$emailType: EmailTypes
		$workObjectId: EncodedId
		$fetchOwnerships: Boolean!
		$clientId: EncodedId!
	) {
		client(id: $clientId) {
			defaultEmails(emailType: $emailType)
			id
		}
		replyToOwnership(workObjectType: $workObjectType, id: $workObjectId)
			@include(if: $fetchOwnerships) {
			nodes {
				id
				owner {
					...ownerInfoFragment
				}
				possibleOwners {
					nodes {
						...ownerInfoFragment
					}
				}
				workObjectOwnershipType
			}
		}
	}
	${OwnerInfoFragment}
`;

/** Registers uploaded files with the service. The response names each by our own reference. */
export const CREATE_EMAIL_ATTACHMENTS: CreateEmailAttachmentsDocument = gql`
	mutation CreateEmailAttachments($attachments: [WorkObjectCreateEmailAttachmentInput!]!) {
		data: workObjectCreateEmailAttachments(input: { attachments: $attachments }) {
			emailAttachments {
				id
				clientReference
			}
			userErrors {
				message
				path
			}
		}
	}
`;

/** Shows whether a draft has been sent. */
export const QUOTE_STATE_QUERY: QuoteStateAfterSendDocument = gql`
	query QuoteStateAfterSend($id: EncodedId!) {
		quote(id: $id) {
			id
			quoteStatus
			transitionedAt
		}
	}
`;

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type EmailMessageTemplate =
  | 'ASSESSMENT_BOOKED'
  | 'BALANCE_ADJUSTMENT_RECEIPT_SENT'
  | 'CLIENT'
  | 'INVOICE_SENT'
  | 'JOB_BOOKING_CONFIRMATION'
  | 'JOB_FORM_SENT'
  | 'QUOTE_SENT';

export type EmailTypes =
  | 'ASSESSMENT_BOOKED'
  | 'BALANCE_ADJUSTMENT_RECEIPT_SENT'
  | 'CLIENT'
  | 'INVOICE_SENT'
  | 'JOB_BOOKING_CONFIRMATION'
  | 'JOB_FORM_SENT'
  | 'QUOTE_SENT';

export type QuoteStatusTypeEnum =
  | 'APPROVED'
  | 'ARCHIVED'
  | 'AWAITING_RESPONSE'
  | 'CHANGES_REQUESTED'
  | 'CONVERTED'
  | 'DRAFT';

/** The kinds of records that have a salesperson. */
export type WorkObject =
  | 'INVOICE'
  | 'JOB'
  | 'QUOTE'
  | 'REQUEST';

export type WorkObjectCreateEmailAttachmentInput = {
  clientReference: string;
  fileName: string;
  url: string;
};

export type SendByEmailMutationVariables = Exact<{
  attachPdf?: boolean | null | undefined;
  attachmentId: string;
  ccEmails?: Array<string> | string | null | undefined;
  clientId: string;
  emailAttachmentIds?: Array<string> | string | null | undefined;
  message: string;
  noteFileIds?: Array<string> | string | null | undefined;
  recipients: Array<string> | string;
  sendCopy?: boolean | null | undefined;
  subject: string;
  type: EmailTypes;
  replyToId?: string | null | undefined;
}>;


export type SendByEmailMutation = { data: { message: string | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type GetEmailTemplateQueryVariables = Exact<{
  attachmentId: string;
  messageType: EmailMessageTemplate;
}>;


export type GetEmailTemplateQuery = { commsEmailTemplates: { message: string | null, subject: string | null } | null };

export type FetchClientEmailsQueryVariables = Exact<{
  clientId: string;
  includeSecondaryContacts?: boolean | null | undefined;
  propertyIds?: Array<string> | string | null | undefined;
}>;


export type FetchClientEmailsQuery = { client: { id: string, emails: Array<{ id: string, address: string, contact: { id: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean } | null, client: { id: string, name: string, role: string | null, isBillingContact: boolean } | null }> } | null };

export type OwnerInfoFragmentFragment = { id: string, name: string, email: { raw: string } | null };

export type DefaultEmailQueryWithOwnershipQueryVariables = Exact<{
  workObjectType?: WorkObject | null | undefined;
  emailType?: EmailTypes | null | undefined;
  workObjectId?: string | null | undefined;
  fetchOwnerships: boolean;
  clientId: string;
}>;


export type DefaultEmailQueryWithOwnershipQuery = { client: { defaultEmails: Array<string>, id: string } | null, replyToOwnership?: { nodes: Array<{ id: string, workObjectOwnershipType: string | null, owner: { id: string, name: string, email: { raw: string } | null } | null, possibleOwners: { nodes: Array<{ id: string, name: string, email: { raw: string } | null }> } }> } | null };

export type CreateEmailAttachmentsMutationVariables = Exact<{
  attachments: Array<WorkObjectCreateEmailAttachmentInput> | WorkObjectCreateEmailAttachmentInput;
}>;


export type CreateEmailAttachmentsMutation = { data: { emailAttachments: Array<{ id: string, clientReference: string }> | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type QuoteStateAfterSendQueryVariables = Exact<{
  id: string;
}>;


export type QuoteStateAfterSendQuery = { quote: { id: string, quoteStatus: QuoteStatusTypeEnum, transitionedAt: string | null } | null };

export type SendByEmailDocument = TypedDocumentNode<SendByEmailMutation, SendByEmailMutationVariables>;
export type GetEmailTemplateDocument = TypedDocumentNode<GetEmailTemplateQuery, GetEmailTemplateQueryVariables>;
export type FetchClientEmailsDocument = TypedDocumentNode<FetchClientEmailsQuery, FetchClientEmailsQueryVariables>;
export type DefaultEmailQueryWithOwnershipDocument = TypedDocumentNode<DefaultEmailQueryWithOwnershipQuery, DefaultEmailQueryWithOwnershipQueryVariables>;
export type CreateEmailAttachmentsDocument = TypedDocumentNode<CreateEmailAttachmentsMutation, CreateEmailAttachmentsMutationVariables>;
export type QuoteStateAfterSendDocument = TypedDocumentNode<QuoteStateAfterSendQuery, QuoteStateAfterSendQueryVariables>;
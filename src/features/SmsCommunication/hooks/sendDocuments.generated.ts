/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type SmsMessageTemplate =
  | 'ASSESSMENT_BOOKED'
  | 'INVOICE_SENT'
  | 'JOB_BOOKING_CONFIRMATION'
  | 'QUOTE_SENT';

export type WorkObjectSendMessageType =
  | 'ASSESSMENT_BOOKED'
  | 'INVOICE_SENT'
  | 'JOB_BOOKING_CONFIRMATION'
  | 'QUOTE_SENT';

export type FetchClientPhonesQueryVariables = Exact<{
  clientId: string;
  includeSecondaryContacts?: boolean | null | undefined;
  propertyIds?: Array<string> | string | null | undefined;
}>;


export type FetchClientPhonesQuery = { client: { id: string, phones: Array<{ id: string, description: string | null, friendly: string, normalizedPhoneNumber: string | null, primary: boolean, smsAllowed: boolean, contact: { id: string, firstName: string | null, lastName: string | null, role: string | null, isBillingContact: boolean } | null, client: { id: string, name: string, role: string | null, isBillingContact: boolean } | null }> } | null };

export type SendBySmsMutationVariables = Exact<{
  message: string;
  recipients: Array<string> | string;
  type: WorkObjectSendMessageType;
  clientId: string;
  attachmentId: string;
}>;


export type SendBySmsMutation = { data: { message: string | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type GetSmsTemplateQueryVariables = Exact<{
  attachmentId: string;
  messageType: SmsMessageTemplate;
}>;


export type GetSmsTemplateQuery = { commsSmsTemplates: { message: string | null } | null };

export type FetchClientPhonesDocument = TypedDocumentNode<FetchClientPhonesQuery, FetchClientPhonesQueryVariables>;
export type SendBySmsDocument = TypedDocumentNode<SendBySmsMutation, SendBySmsMutationVariables>;
export type GetSmsTemplateDocument = TypedDocumentNode<GetSmsTemplateQuery, GetSmsTemplateQueryVariables>;
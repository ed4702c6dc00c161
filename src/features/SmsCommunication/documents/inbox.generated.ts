/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ConversationFilterAttributes = {
  conversationType?: ConversationTypeEnum | null | undefined;
  externalPhoneNumber?: string | null | undefined;
  /** Only those with unread messages. */
  hasNotification?: boolean | null | undefined;
  includeEmptyConversations?: boolean | null | undefined;
};

export type ConversationTypeEnum =
  | 'EMAIL'
  | 'PHONE';

export type MessageStatusEnum =
  | 'FAILED'
  | 'SUCCESS';

export type TwilioRegistrationStatus =
  | 'PENDING'
  | 'REGISTERED'
  | 'REGISTRATION_NOT_REQUIRED'
  | 'UNREGISTERED';

export type UkKycRegistrationRequirementTypes =
  | 'HARD_BLOCK'
  | 'NOT_REQUIRED'
  | 'SOFT_BLOCK';

export type UkKycRegistrationStatuses =
  | 'DRAFT'
  | 'IN_REVIEW'
  | 'PENDING_REVIEW'
  | 'TWILIO_APPROVED'
  | 'TWILIO_REJECTED';

export type ConversationDataFragment = { id: string, readFlag: boolean, updatedTimestamp: string | null, stopped: boolean, deletedAt: string | null, with: { name: string | null, id: string | null, phoneNumber: { raw: string, friendly: string } } | null, messages: { nodes: Array<
      | { __typename: 'EmailMessage', toEmails: Array<string>, id: string, channel: string, content: string | null, status: MessageStatusEnum, timestamp: string }
      | { __typename: 'TextMessage', toPhones: Array<string>, id: string, channel: string, content: string | null, status: MessageStatusEnum, timestamp: string, images: Array<{ thumbnail: { url: string } | null }>, files: { nodes: Array<{ contentType: string }> } }
    > } };

export type ConversationsQueryVariables = Exact<{
  searchTerm?: string | null | undefined;
  filter?: ConversationFilterAttributes | null | undefined;
  cursor?: string | null | undefined;
}>;


export type ConversationsQuery = { conversations: { edges: Array<{ cursor: string, node: { id: string, readFlag: boolean, updatedTimestamp: string | null, stopped: boolean, deletedAt: string | null, with: { name: string | null, id: string | null, phoneNumber: { raw: string, friendly: string } } | null, messages: { nodes: Array<
            | { __typename: 'EmailMessage', toEmails: Array<string>, id: string, channel: string, content: string | null, status: MessageStatusEnum, timestamp: string }
            | { __typename: 'TextMessage', toPhones: Array<string>, id: string, channel: string, content: string | null, status: MessageStatusEnum, timestamp: string, images: Array<{ thumbnail: { url: string } | null }>, files: { nodes: Array<{ contentType: string }> } }
          > } } }>, pageInfo: { endCursor: string | null, hasNextPage: boolean, startCursor: string | null } } };

export type ConversationSubscriptionVariables = Exact<{ [key: string]: never; }>;


export type ConversationSubscription = { conversation: { conversation: { id: string, readFlag: boolean, updatedTimestamp: string | null, stopped: boolean, deletedAt: string | null, with: { name: string | null, id: string | null, phoneNumber: { raw: string, friendly: string } } | null, messages: { nodes: Array<
          | { __typename: 'EmailMessage', toEmails: Array<string>, id: string, channel: string, content: string | null, status: MessageStatusEnum, timestamp: string }
          | { __typename: 'TextMessage', toPhones: Array<string>, id: string, channel: string, content: string | null, status: MessageStatusEnum, timestamp: string, images: Array<{ thumbnail: { url: string } | null }>, files: { nodes: Array<{ contentType: string }> } }
        > } } } | null };

export type CommunicationSettingsQueryVariables = Exact<{ [key: string]: never; }>;


export type CommunicationSettingsQuery = { communicationSettings: { registrationStatus: TwilioRegistrationStatus | null } | null };

export type UkKycRegistrationStatusQueryVariables = Exact<{ [key: string]: never; }>;


export type UkKycRegistrationStatusQuery = { commsUkKycRegistrationDetails: { registrationRequirement: UkKycRegistrationRequirementTypes | null, registration: { acknowledgedAt: string | null, status: UkKycRegistrationStatuses | null } | null } | null };

export type ConversationsDocument = TypedDocumentNode<ConversationsQuery, ConversationsQueryVariables>;
export type ConversationDocument = TypedDocumentNode<ConversationSubscription, ConversationSubscriptionVariables>;
export type CommunicationSettingsDocument = TypedDocumentNode<CommunicationSettingsQuery, CommunicationSettingsQueryVariables>;
export type UkKycRegistrationStatusDocument = TypedDocumentNode<UkKycRegistrationStatusQuery, UkKycRegistrationStatusQueryVariables>;
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type MessageDirectionEnum =
  | 'INBOUND'
  | 'OUTBOUND';

export type MessageStatusEnum =
  | 'FAILED'
  | 'SUCCESS';

export type ImageVariantPartsFragment = { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null };

export type MessageData_EmailMessage_Fragment = { ccEmails: Array<string>, toEmails: Array<string>, id: string, content: string | null, subject: string | null, direction: MessageDirectionEnum, status: MessageStatusEnum, commType: string | null, timestamp: string, automated: boolean, channel: string, clientGeneratedId: string | null, internalContactObject:
    | { id: string, assistantName: string }
    | { id: string, clientName: string }
    | { id: string, name: { first: string | null, full: string } }
   | null, linkableWorkObject:
    | { __typename: 'Invoice', id: string }
    | { __typename: 'Job', id: string }
    | { __typename: 'Quote', id: string }
    | { __typename: 'Request', id: string }
   | null, externalContactObject:
    | { id: string, assistantName: string }
    | { id: string, clientName: string }
    | { id: string, name: { full: string } }
   | null };

export type MessageData_TextMessage_Fragment = { id: string, content: string | null, subject: string | null, direction: MessageDirectionEnum, status: MessageStatusEnum, commType: string | null, timestamp: string, automated: boolean, channel: string, clientGeneratedId: string | null, images: Array<{ thumbnail: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null, small: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null, medium: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null, large: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null }>, files: { nodes: Array<{ url: string, contentType: string }> }, internalContactObject:
    | { id: string, assistantName: string }
    | { id: string, clientName: string }
    | { id: string, name: { first: string | null, full: string } }
   | null, linkableWorkObject:
    | { __typename: 'Invoice', id: string }
    | { __typename: 'Job', id: string }
    | { __typename: 'Quote', id: string }
    | { __typename: 'Request', id: string }
   | null, externalContactObject:
    | { id: string, assistantName: string }
    | { id: string, clientName: string }
    | { id: string, name: { full: string } }
   | null };

export type MessageDataFragment =
  | MessageData_EmailMessage_Fragment
  | MessageData_TextMessage_Fragment
;

export type SmsMessageDataFragment = { id: string, message: string | null, direction: MessageDirectionEnum, status: MessageStatusEnum, type: string | null, sentAt: string, briskoLink: string | null, sender: { name: string | null, id: string | null, phoneNumber: { raw: string, friendly: string } } | null, linkableWorkObject:
    | { __typename: 'Invoice', id: string }
    | { __typename: 'Job', id: string }
    | { __typename: 'Quote', id: string }
    | { __typename: 'Request', id: string }
   | null, media: Array<{ contentType: string, contentLocation: string }> };

export type ConversationMessagesQueryVariables = Exact<{
  id: string;
  cursor?: string | null | undefined;
}>;


export type ConversationMessagesQuery = { conversation: { id: string, readFlag: boolean, messages: { edges: Array<{ cursor: string, node:
          | { ccEmails: Array<string>, toEmails: Array<string>, id: string, content: string | null, subject: string | null, direction: MessageDirectionEnum, status: MessageStatusEnum, commType: string | null, timestamp: string, automated: boolean, channel: string, clientGeneratedId: string | null, internalContactObject:
              | { id: string, assistantName: string }
              | { id: string, clientName: string }
              | { id: string, name: { first: string | null, full: string } }
             | null, linkableWorkObject:
              | { __typename: 'Invoice', id: string }
              | { __typename: 'Job', id: string }
              | { __typename: 'Quote', id: string }
              | { __typename: 'Request', id: string }
             | null, externalContactObject:
              | { id: string, assistantName: string }
              | { id: string, clientName: string }
              | { id: string, name: { full: string } }
             | null }
          | { id: string, content: string | null, subject: string | null, direction: MessageDirectionEnum, status: MessageStatusEnum, commType: string | null, timestamp: string, automated: boolean, channel: string, clientGeneratedId: string | null, images: Array<{ thumbnail: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null, small: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null, medium: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null, large: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null }>, files: { nodes: Array<{ url: string, contentType: string }> }, internalContactObject:
              | { id: string, assistantName: string }
              | { id: string, clientName: string }
              | { id: string, name: { first: string | null, full: string } }
             | null, linkableWorkObject:
              | { __typename: 'Invoice', id: string }
              | { __typename: 'Job', id: string }
              | { __typename: 'Quote', id: string }
              | { __typename: 'Request', id: string }
             | null, externalContactObject:
              | { id: string, assistantName: string }
              | { id: string, clientName: string }
              | { id: string, name: { full: string } }
             | null }
         }>, pageInfo: { endCursor: string | null, hasNextPage: boolean, startCursor: string | null } }, with: { id: string | null, name: string | null, phoneNumber: { friendly: string, raw: string } } | null } | null };

export type ConversationMessageSubscriptionVariables = Exact<{
  conversationId: string;
}>;


export type ConversationMessageSubscription = { conversationMessage: { message:
      | { ccEmails: Array<string>, toEmails: Array<string>, id: string, content: string | null, subject: string | null, direction: MessageDirectionEnum, status: MessageStatusEnum, commType: string | null, timestamp: string, automated: boolean, channel: string, clientGeneratedId: string | null, internalContactObject:
          | { id: string, assistantName: string }
          | { id: string, clientName: string }
          | { id: string, name: { first: string | null, full: string } }
         | null, linkableWorkObject:
          | { __typename: 'Invoice', id: string }
          | { __typename: 'Job', id: string }
          | { __typename: 'Quote', id: string }
          | { __typename: 'Request', id: string }
         | null, externalContactObject:
          | { id: string, assistantName: string }
          | { id: string, clientName: string }
          | { id: string, name: { full: string } }
         | null }
      | { id: string, content: string | null, subject: string | null, direction: MessageDirectionEnum, status: MessageStatusEnum, commType: string | null, timestamp: string, automated: boolean, channel: string, clientGeneratedId: string | null, images: Array<{ thumbnail: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null, small: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null, medium: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null, large: { __typename: 'ImageVariant', url: string, contentType: string | null, fileName: string | null, fileSize: number | null, width: number | null, height: number | null } | null }>, files: { nodes: Array<{ url: string, contentType: string }> }, internalContactObject:
          | { id: string, assistantName: string }
          | { id: string, clientName: string }
          | { id: string, name: { first: string | null, full: string } }
         | null, linkableWorkObject:
          | { __typename: 'Invoice', id: string }
          | { __typename: 'Job', id: string }
          | { __typename: 'Quote', id: string }
          | { __typename: 'Request', id: string }
         | null, externalContactObject:
          | { id: string, assistantName: string }
          | { id: string, clientName: string }
          | { id: string, name: { full: string } }
         | null }
     } | null };

export type SendMessageMutationVariables = Exact<{
  recipient: string;
  message: string;
  clientGeneratedId?: string | null | undefined;
  imageIds?: Array<string> | string | null | undefined;
}>;


export type SendMessageMutation = { sendSms: { message: { id: string, message: string | null, direction: MessageDirectionEnum, status: MessageStatusEnum, type: string | null, sentAt: string, briskoLink: string | null, sender: { name: string | null, id: string | null, phoneNumber: { raw: string, friendly: string } } | null, linkableWorkObject:
        | { __typename: 'Invoice', id: string }
        | { __typename: 'Job', id: string }
        | { __typename: 'Quote', id: string }
        | { __typename: 'Request', id: string }
       | null, media: Array<{ contentType: string, contentLocation: string }> } | null, userErrors: Array<{ message: string }> } | null };

export type ConversationReadMutationVariables = Exact<{
  id: string;
}>;


export type ConversationReadMutation = { conversationRead: { conversation: { id: string, readFlag: boolean, with: { id: string | null, name: string | null, phoneNumber: { friendly: string, raw: string } } | null } | null, userErrors: Array<{ message: string }> } | null };

export type ConversationUnreadMutationVariables = Exact<{
  id: string;
}>;


export type ConversationUnreadMutation = { conversationUnread: { conversation: { id: string, readFlag: boolean } | null, userErrors: Array<{ message: string }> } | null };

export type AiReceptionistSmsStateQueryVariables = Exact<{
  id: string;
}>;


export type AiReceptionistSmsStateQuery = { aiReceptionistSmsState: { available: boolean, status: boolean } | null };

export type AiReceptionistSmsStateUpdateSubscriptionSubscriptionVariables = Exact<{ [key: string]: never; }>;


export type AiReceptionistSmsStateUpdateSubscriptionSubscription = { aiReceptionistSmsStateUpdate: { updated: boolean } | null };

export type AiReceptionistSmsStateEditMutationVariables = Exact<{
  id: string;
  status: boolean;
}>;


export type AiReceptionistSmsStateEditMutation = { data: { success: boolean | null, userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type ConversationMessagesDocument = TypedDocumentNode<ConversationMessagesQuery, ConversationMessagesQueryVariables>;
export type ConversationMessageDocument = TypedDocumentNode<ConversationMessageSubscription, ConversationMessageSubscriptionVariables>;
export type SendMessageDocument = TypedDocumentNode<SendMessageMutation, SendMessageMutationVariables>;
export type ConversationReadDocument = TypedDocumentNode<ConversationReadMutation, ConversationReadMutationVariables>;
export type ConversationUnreadDocument = TypedDocumentNode<ConversationUnreadMutation, ConversationUnreadMutationVariables>;
export type AiReceptionistSmsStateDocument = TypedDocumentNode<AiReceptionistSmsStateQuery, AiReceptionistSmsStateQueryVariables>;
export type AiReceptionistSmsStateUpdateSubscriptionDocument = TypedDocumentNode<AiReceptionistSmsStateUpdateSubscriptionSubscription, AiReceptionistSmsStateUpdateSubscriptionSubscriptionVariables>;
export type AiReceptionistSmsStateEditDocument = TypedDocumentNode<AiReceptionistSmsStateEditMutation, AiReceptionistSmsStateEditMutationVariables>;
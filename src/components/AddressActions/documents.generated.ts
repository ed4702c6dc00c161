/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ClientNotificationId =
  | 'ON_MY_WAY'
  | 'VISIT_REMINDER';

export type GetSmsOnMyWayTemplateQueryVariables = Exact<{
  clientNotificationId: ClientNotificationId;
}>;


export type GetSmsOnMyWayTemplateQuery = { clientNotification: { id: ClientNotificationId, templates: { nodes: Array<
        | { id: string, name: string, message: { current: string } }
        | Record<PropertyKey, never>
      > } } | null };

export type AccountDetailsOnMyWayMessageQueryVariables = Exact<{ [key: string]: never; }>;


export type AccountDetailsOnMyWayMessageQuery = { account: { id: string, companyDetails: { name: string | null, phone: string | null } | null, currentUser: { id: string, phone: { friendly: string | null } | null, assignedVehicle: { id: string, name: string | null, make: string | null, model: string | null, year: number | null } | null } | null } };

export type SendOnMyWayMessageMutationVariables = Exact<{
  message: string;
  appointmentId: string;
  contactIds?: Array<string> | string | null | undefined;
}>;


export type SendOnMyWayMessageMutation = { data: { userErrors: Array<{ message: string, path: Array<string> }> } | null };

export type GetSmsOnMyWayTemplateDocument = TypedDocumentNode<GetSmsOnMyWayTemplateQuery, GetSmsOnMyWayTemplateQueryVariables>;
export type AccountDetailsOnMyWayMessageDocument = TypedDocumentNode<AccountDetailsOnMyWayMessageQuery, AccountDetailsOnMyWayMessageQueryVariables>;
export type SendOnMyWayMessageDocument = TypedDocumentNode<SendOnMyWayMessageMutation, SendOnMyWayMessageMutationVariables>;
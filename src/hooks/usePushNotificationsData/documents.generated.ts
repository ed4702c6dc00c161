/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type PushNotificationSettingsAttributes = {
  activeTimer: boolean;
  clientApprovedQuote: boolean;
  clientMessage: boolean;
  clientViewedQuote: boolean;
  newOnlineBookingSubmission: boolean;
  newRequest: boolean;
  scheduleChange: boolean;
  workSummary: boolean;
};

export type PushSettingsFragment = { id: string, pushNotificationSettings: { activeTimer: boolean, clientApprovedQuote: boolean, clientMessage: boolean, clientViewedQuote: boolean, newOnlineBookingSubmission: boolean, newRequest: boolean, scheduleChange: boolean, workSummary: boolean } | null };

export type PushNotificationSettingsQueryVariables = Exact<{
  userId: string;
}>;


export type PushNotificationSettingsQuery = { user: { id: string, pushNotificationSettings: { activeTimer: boolean, clientApprovedQuote: boolean, clientMessage: boolean, clientViewedQuote: boolean, newOnlineBookingSubmission: boolean, newRequest: boolean, scheduleChange: boolean, workSummary: boolean } | null } | null };

export type UpsertUserMutationVariables = Exact<{
  id: string;
  pushNotificationSettings: PushNotificationSettingsAttributes;
}>;


export type UpsertUserMutation = { data: { user: { id: string, pushNotificationSettings: { activeTimer: boolean, clientApprovedQuote: boolean, clientMessage: boolean, clientViewedQuote: boolean, newOnlineBookingSubmission: boolean, newRequest: boolean, scheduleChange: boolean, workSummary: boolean } | null } | null, userErrors: Array<{ path: Array<string>, message: string }> } | null };

export type PushNotificationSettingsDocument = TypedDocumentNode<PushNotificationSettingsQuery, PushNotificationSettingsQueryVariables>;
export type UpsertUserDocument = TypedDocumentNode<UpsertUserMutation, UpsertUserMutationVariables>;
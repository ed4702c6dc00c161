/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type ActivityFeedNotificationsQueryQueryVariables = Exact<{ [key: string]: never; }>;


export type ActivityFeedNotificationsQueryQuery = { activityFeedData: { unreadCount: number, lastClicked: number | null, activityFeedNotifications: Array<{ action: string, clientName: string | null, iconColor: string | null, iconName: string | null, id: string, isAlreadyRead: boolean | null, linkId: string | null, linkType: string | null, deepLink: string | null, performedAt: string, performedBy: string, performedById: string | null, preview: string | null, secondaryTitle: string | null, badgeColor: string | null, badgeText: string | null, type: string | null, attachments: { nodes: Array<{ contentType: string, fileName: string, fileSize: number, thumbnailUrl: string | null, url: string }> } | null, additionalData: { visitId: string | null } | null }> } | null };

export type ActivityFeedUnreadCountQueryVariables = Exact<{ [key: string]: never; }>;


export type ActivityFeedUnreadCountQuery = { activityFeedData: { unreadCount: number } | null };

export type UpdateUserNotificationTimestampMutationVariables = Exact<{ [key: string]: never; }>;


export type UpdateUserNotificationTimestampMutation = { updateUserNotificationTimestamp: { errors: Array<string> } | null };

export type ActivityFeedNotificationsQueryDocument = TypedDocumentNode<ActivityFeedNotificationsQueryQuery, ActivityFeedNotificationsQueryQueryVariables>;
export type ActivityFeedUnreadCountDocument = TypedDocumentNode<ActivityFeedUnreadCountQuery, ActivityFeedUnreadCountQueryVariables>;
export type UpdateUserNotificationTimestampDocument = TypedDocumentNode<UpdateUserNotificationTimestampMutation, UpdateUserNotificationTimestampMutationVariables>;
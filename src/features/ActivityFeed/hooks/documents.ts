import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	ActivityFeedNotificationsQueryQuery,
	ActivityFeedUnreadCountQuery,
	UpdateUserNotificationTimestampMutation,
} from "./documents.generated";

export const ALL_ACTIVITY_FEED_QUERY: TypedDocumentNode<ActivityFeedNotificationsQueryQuery> = gql`
	query ActivityFeedNotificationsQuery {
		activityFeedData {
			unreadCount
			lastClicked
			activityFeedNotifications {
				action
				attachments {
					nodes {
						contentType
						fileName
						fileSize
						thumbnailUrl
						url
					}
				}
				clientName
				iconColor
				iconName
				id
				isAlreadyRead
				linkId
				linkType
				deepLink
				performedAt
				performedBy
				performedById
				preview
				secondaryTitle
				badgeColor
				badgeText
				type
				additionalData {
					... on ActivityFeedCompletedVisitMetadata {
						visitId
					}
				}
			}
		}
	}
`;

export const ACTIVITY_FEED_COUNT: TypedDocumentNode<ActivityFeedUnreadCountQuery> = gql`
	query ActivityFeedUnreadCount {
		activityFeedData {
			unreadCount
		}
	}
`;

export const NotificationTimestampMutation: TypedDocumentNode<UpdateUserNotificationTimestampMutation> = gql`
	mutation UpdateUserNotificationTimestamp {
		updateUserNotificationTimestamp {
			errors
		}
	}
`;

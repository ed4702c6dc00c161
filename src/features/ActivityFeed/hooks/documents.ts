import { gql } from "@apollo/client";
import type {
	ActivityFeedNotificationsQueryDocument,
	ActivityFeedUnreadCountDocument,
	UpdateUserNotificationTimestampDocument,
} from "./documents.generated";

export const ALL_ACTIVITY_FEED_QUERY: ActivityFeedNotificationsQueryDocument = gql`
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

export const ACTIVITY_FEED_COUNT: ActivityFeedUnreadCountDocument = gql`
	query ActivityFeedUnreadCount {
		activityFeedData {
			unreadCount
		}
	}
`;

export const NotificationTimestampMutation: UpdateUserNotificationTimestampDocument = gql`
	mutation UpdateUserNotificationTimestamp {
		updateUserNotificationTimestamp {
			errors
		}
	}
`;

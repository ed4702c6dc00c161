import { gql } from "@apollo/client";
import type { PushNotificationSettingsDocument, UpsertUserDocument } from "./documents.generated";

const PushSettingsFragment = gql`
	fragment PushSettings on User {
		id
		pushNotificationSettings {
			activeTimer
			clientApprovedQuote
			clientMessage
			clientViewedQuote
			newOnlineBookingSubmission
			newRequest
			scheduleChange
			workSummary
		}
	}
`;

export const PUSH_NOTIFICATION_SETTINGS_QUERY: PushNotificationSettingsDocument = gql`
	query pushNotificationSettings($userId: EncodedId!) {
		user(id: $userId) {
			...PushSettings
		}
	}
	${PushSettingsFragment}
`;

/** The returned user updates the one in the cache. */
export const UPSERT_PUSH_NOTIFICATION_SETTINGS_MUTATION: UpsertUserDocument = gql`
	mutation UpsertUser(
		$id: EncodedId!
		$pushNotificationSettings: PushNotificationSettingsAttributes!
	) {
		data: upsertUser(id: $id, attributes: { pushNotificationSettings: $pushNotificationSettings }) {
			user {
				...PushSettings
			}
			userErrors {
				path
				message
			}
		}
	}
	${PushSettingsFragment}
`;

import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	PushNotificationSettingsQuery,
	PushNotificationSettingsQueryVariables,
	UpsertUserMutation,
	UpsertUserMutationVariables,
} from "./documents.generated";

export const PUSH_NOTIFICATION_SETTINGS_QUERY: TypedDocumentNode<
	PushNotificationSettingsQuery,
	PushNotificationSettingsQueryVariables
> = gql`
	query pushNotificationSettings($userId: EncodedId!) {
		user(id: $userId) {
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
	}
`;

/** The answer's user replaces the one that the query has found. */
export const UPSERT_PUSH_NOTIFICATION_SETTINGS_MUTATION: TypedDocumentNode<
	UpsertUserMutation,
	UpsertUserMutationVariables
> = gql`
	mutation UpsertUser(
		$id: EncodedId!
		$pushNotificationSettings: PushNotificationSettingsAttributes!
	) {
		upsertUser(id: $id, attributes: { pushNotificationSettings: $pushNotificationSettings }) {
			user {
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
			userErrors {
				path
				message
			}
		}
	}
`;

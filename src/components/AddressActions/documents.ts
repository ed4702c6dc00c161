import { gql } from "@apollo/client";
import type {
	AccountDetailsOnMyWayMessageDocument,
	GetSmsOnMyWayTemplateDocument,
	SendOnMyWayMessageDocument,
} from "./documents.generated";

export const GET_SMS_ON_MY_WAY_TEMPLATE: GetSmsOnMyWayTemplateDocument = gql`
	query GetSmsOnMyWayTemplate($clientNotificationId: ClientNotificationId!) {
		clientNotification(id: $clientNotificationId) {
			id
			templates {
				nodes {
					... on MessageTemplateSMS {
						id
						message {
							current
						}
						name
					}
				}
			}
		}
	}
`;

export const ACCOUNT_DETAILS: AccountDetailsOnMyWayMessageDocument = gql`
	query accountDetailsOnMyWayMessage {
		account {
			companyDetails {
				name
				phone
			}
			currentUser {
				id
				phone {
					friendly
				}
				assignedVehicle {
					id
					name
					make
					model
					year
				}
			}
			id
		}
	}
`;

export const SEND_ON_MY_WAY_MESSAGE: SendOnMyWayMessageDocument = gql`
	mutation SendOnMyWayMessage(
		$message: String!
		$appointmentId: EncodedId!
		$contactIds: [EncodedId!]
	) {
		data: sendOnMyWayMessage(
			input: { message: $message, contactIds: $contactIds }
			appointmentId: $appointmentId
		) {
			userErrors {
				message
				path
			}
		}
	}
`;

import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	AccountDetailsOnMyWayMessageQuery,
	GetSmsOnMyWayTemplateQuery,
	GetSmsOnMyWayTemplateQueryVariables,
	SendOnMyWayMessageMutation,
	SendOnMyWayMessageMutationVariables,
} from "./documents.generated";

export const GET_SMS_ON_MY_WAY_TEMPLATE: TypedDocumentNode<
	GetSmsOnMyWayTemplateQuery,
	GetSmsOnMyWayTemplateQueryVariables
> = gql`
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

export const ACCOUNT_DETAILS: TypedDocumentNode<AccountDetailsOnMyWayMessageQuery> = gql`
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

export const SEND_ON_MY_WAY_MESSAGE: TypedDocumentNode<
	SendOnMyWayMessageMutation,
	SendOnMyWayMessageMutationVariables
> = gql`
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

import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	AcceptInvitationMutation,
	AcceptInvitationMutationVariables,
	InvitedUserQuery,
	InvitedUserQueryVariables,
} from "./documents.generated";

/** Both are sent without a token, even if a user is signed in. */
export const INVITED_USER_QUERY: TypedDocumentNode<InvitedUserQuery, InvitedUserQueryVariables> =
	gql`
		query InvitedUser($invitationCode: String!) {
			invitedUser(invitationCode: $invitationCode) {
				id
				accepted
				companyName
				email
				name
			}
		}
	`;

export const JOIN_TEAM: TypedDocumentNode<
	AcceptInvitationMutation,
	AcceptInvitationMutationVariables
> = gql`
	mutation AcceptInvitation($input: AcceptInvitationInput!) {
		data: acceptInvitation(input: $input) {
			userId
			userErrors {
				path
				message
			}
		}
	}
`;

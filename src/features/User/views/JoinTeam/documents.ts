import { gql } from "@apollo/client";
import type { AcceptInvitationDocument, InvitedUserDocument } from "./documents.generated";

// Both operations are sent without a token, even if a user is signed in.

export const INVITED_USER_QUERY: InvitedUserDocument = gql`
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

export const JOIN_TEAM: AcceptInvitationDocument = gql`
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

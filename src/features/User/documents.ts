import { gql } from "@apollo/client";
import type {
	SavedUsersDocument,
	SendPasswordResetDocument,
	UserCreateDocument,
	UserEditDocument,
} from "./documents.generated";

export const USER_CREATE: UserCreateDocument = gql`
	mutation UserCreate($attributes: UserUpdateAttributes!) {
		data: upsertUser(attributes: $attributes) {
			user {
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;

/** Finds a user who was invited although the response was lost. */
export const SAVED_USERS: SavedUsersDocument = gql`
	query SavedUsers {
		users(filter: { status: ACTIVATED }) @whole {
			nodes {
				id
				createdAt
				name {
					full
				}
				email {
					raw
				}
				phone {
					raw
				}
			}
		}
	}
`;

/** The response updates every screen that shows the user, so it contains all forms of what may have changed. */
export const USER_EDIT: UserEditDocument = gql`
	mutation UserEdit($userId: EncodedId!, $attributes: UserUpdateAttributes!) {
		data: upsertUser(id: $userId, attributes: $attributes) {
			user {
				id
				name {
					first
					full
					last
				}
				email {
					raw
				}
				phone {
					raw
					friendly
				}
			}
			userErrors {
				path
				message
			}
		}
	}
`;

export const USER_PASSWORD_RESET: SendPasswordResetDocument = gql`
	mutation SendPasswordReset($id: EncodedId!) {
		data: sendPasswordReset(id: $id) {
			user {
				id
			}
			userErrors {
				path
				message
			}
		}
	}
`;

import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	EnableTwoFactorAuthenticationMutation,
	SendVerificationCodeMutation,
	SetTemporaryTwoFactorPhoneMutation,
	SetTemporaryTwoFactorPhoneMutationVariables,
	UserPermissionPresetQuery,
	UserPermissionPresetQueryVariables,
	UserProfileQuery,
	UserProfileQueryVariables,
} from "./documents.generated";

/** Without an id: the signed-in user. */
export const USER_PROFILE_QUERY: TypedDocumentNode<UserProfileQuery, UserProfileQueryVariables> =
	gql`
		query UserProfile($userId: EncodedId) {
			user(id: $userId) {
				id
				name {
					full
				}
				twoFactorDetails {
					temporaryPhone
				}
				phone {
					raw
				}
				email {
					raw
				}
				isAccountOwner
				contactInfo {
					verifiedPhone
				}
			}
		}
	`;

export const USER_PERMISSION_PRESET_QUERY: TypedDocumentNode<
	UserPermissionPresetQuery,
	UserPermissionPresetQueryVariables
> = gql`
	query UserPermissionPreset($userId: EncodedId!) {
		userPermissionPreset(userId: $userId)
	}
`;

export const SEND_VERIFICATION_CODE_MUTATION: TypedDocumentNode<SendVerificationCodeMutation> = gql`
	mutation SendVerificationCode {
		data: sendVerificationCode {
			userErrors {
				message
				path
				code
			}
		}
	}
`;

export const SET_TEMPORARY_TWO_FACTOR_PHONE: TypedDocumentNode<
	SetTemporaryTwoFactorPhoneMutation,
	SetTemporaryTwoFactorPhoneMutationVariables
> = gql`
	mutation SetTemporaryTwoFactorPhone($phone: String!) {
		setTemporaryTwoFactorPhone(phone: $phone) {
			userErrors {
				message
			}
		}
	}
`;

export const ENABLE_TWO_FACTOR_AUTHENTICATION: TypedDocumentNode<EnableTwoFactorAuthenticationMutation> = gql`
	mutation EnableTwoFactorAuthentication {
		enableTwoFactorAuthentication {
			userErrors {
				message
			}
		}
	}
`;

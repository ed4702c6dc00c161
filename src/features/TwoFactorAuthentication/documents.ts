import { gql } from "@apollo/client";
import type {
	EnableTwoFactorAuthenticationDocument,
	SendVerificationCodeDocument,
	SetTemporaryTwoFactorPhoneDocument,
	UserPermissionPresetDocument,
	UserProfileDocument,
} from "./documents.generated";

/** Without an id: the signed-in user. */
export const USER_PROFILE_QUERY: UserProfileDocument = gql`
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

export const USER_PERMISSION_PRESET_QUERY: UserPermissionPresetDocument = gql`
	query UserPermissionPreset($userId: EncodedId!) {
		userPermissionPreset(userId: $userId)
	}
`;

export const SEND_VERIFICATION_CODE_MUTATION: SendVerificationCodeDocument = gql`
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

export const SET_TEMPORARY_TWO_FACTOR_PHONE: SetTemporaryTwoFactorPhoneDocument = gql`
	mutation SetTemporaryTwoFactorPhone($phone: String!) {
		setTemporaryTwoFactorPhone(phone: $phone) {
			userErrors {
				message
			}
		}
	}
`;

export const ENABLE_TWO_FACTOR_AUTHENTICATION: EnableTwoFactorAuthenticationDocument = gql`
	mutation EnableTwoFactorAuthentication {
		enableTwoFactorAuthentication {
			userErrors {
				message
			}
		}
	}
`;

import type { MessageDescriptor } from "react-intl";

export const messages = {
	editProfileHeader: {
		id: "features.User.views.UserProfileEdit.editProfileHeader",
		defaultMessage: "Profile",
	},
	editManagedUserHeader: {
		id: "features.User.views.UserProfileEdit.editManagedUserHeader",
		defaultMessage: "Edit user",
	},
	namePlaceholder: {
		id: "features.User.views.UserProfileEdit.namePlaceholder",
		defaultMessage: "Full name",
	},
	nameRequired: {
		id: "features.User.views.UserProfileEdit.nameRequired",
		defaultMessage: "A name is required",
	},
	emailAddressPlaceholder: {
		id: "features.User.views.UserProfileEdit.emailAddressPlaceholder",
		defaultMessage: "Email address",
	},
	phoneNumberPlaceholder: {
		id: "features.User.views.UserProfileEdit.phoneNumberPlaceholder",
		defaultMessage: "Mobile phone number",
	},
	validPhoneNumberRequired: {
		id: "features.User.views.UserProfileEdit.validPhoneNumberRequired",
		defaultMessage: "A valid mobile phone number is required",
	},
	validEmailRequired: {
		id: "features.User.views.UserProfileEdit.validEmailRequired",
		defaultMessage: "A valid email is required",
	},
	saveButtonLabel: {
		id: "features.User.views.UserProfileEdit.saveButtonLabel",
		defaultMessage: "Save Profile",
	},
	saveManagedUserButtonLabel: {
		id: "features.User.views.UserProfileEdit.saveManagedUserButtonLabel",
		defaultMessage: "Save User",
	},
	serverValidationError: {
		id: "features.User.views.UserProfileEdit.serverValidationError",
		defaultMessage: "User profile can't be updated. The following changes need to be made:",
	},
	serverTwoFactorError: {
		id: "features.User.views.UserProfileEdit.serverTwoFactorError",
		defaultMessage:
			"Email address and/or phone number can't be updated without two-step verification. Please make these changes in Brisko Online",
	},
	serverTwoFactorErrorTempPhone: {
		id: "features.User.views.UserProfileEdit.serverTwoFactorErrorTempPhone",
		defaultMessage: "Phone number could not be updated. Please try again later",
	},
	closeAccountTitle: {
		id: "features.User.views.UserProfileEdit.closeAccountTitle",
		defaultMessage: "Close account",
	},
	closeAccountDescription: {
		id: "features.User.views.UserProfileEdit.closeAccountDescription",
		defaultMessage:
			"Closing your account is permanent. You will not be able to access it in the future",
	},
	profileSaved: {
		id: "features.User.views.UserProfileEdit.profileSaved",
		defaultMessage: "Profile saved",
	},
	managedUserSaved: {
		id: "features.User.views.UserProfileEdit.managedUserSaved",
		defaultMessage: "User saved",
	},
	passwordChangeTitle: {
		id: "features.User.views.UserProfileEdit.passwordChangeTitle",
		defaultMessage: "Change password",
	},
	passwordChangeMessage: {
		id: "features.User.views.UserProfileEdit.passwordChangeMessage",
		defaultMessage: "Send password reset link to your email",
	},
	passwordResetToast: {
		id: "features.User.views.UserProfileEdit.passwordResetToast",
		defaultMessage: "Password reset link sent to ",
	},
	customizePermissionsMessage: {
		id: "features.User.views.UserProfileEdit.customizePermissionsMessage",
		defaultMessage:
			"To modify permissions, go to user {permissionsLink} in Brisko Online Settings.",
	},
	permissionsLink: {
		id: "features.User.views.UserProfileEdit.permissionsLink",
		defaultMessage: "Permissions",
	},
	roleLabel: { id: "features.User.views.UserProfileEdit.roleLabel", defaultMessage: "Role" },
	roleAdministrator: {
		id: "features.User.views.UserProfileEdit.roleAdministrator",
		defaultMessage: "Administrator",
	},
	roleCustom: { id: "features.User.views.UserProfileEdit.roleCustom", defaultMessage: "Custom" },
	roleDispatcher: {
		id: "features.User.views.UserProfileEdit.roleDispatcher",
		defaultMessage: "Dispatcher",
	},
	roleWorkerLimitedAccess: {
		id: "features.User.views.UserProfileEdit.roleWorkerLimitedAccess",
		defaultMessage: "Worker (Limited access)",
	},
	roleWorkerStandardAccess: {
		id: "features.User.views.UserProfileEdit.roleWorkerStandardAccess",
		defaultMessage: "Worker (Standard access)",
	},
	roleManager: { id: "features.User.views.UserProfileEdit.roleManager", defaultMessage: "Manager" },
} satisfies Record<string, MessageDescriptor>;

import type { MessageDescriptor } from "react-intl";

export const messages = {
	accountMarkedForDeletion: {
		id: "components.DeleteAccountBanner.accountMarkedForDeletion",
		defaultMessage:
			"The owner of {accountName} has requested to close this account. After expiry, the account will be closed permanently and you will no longer be able to access it.",
	},
	thisAccount: {
		id: "components.DeleteAccountBanner.thisAccount",
		defaultMessage: "this account",
	},
} satisfies Record<string, MessageDescriptor>;

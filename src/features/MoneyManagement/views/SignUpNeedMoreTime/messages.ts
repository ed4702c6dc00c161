import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.SignUpNeedMoreTime";

export const messages = {
	pageTitle: { id: `${id}.pageTitle`, defaultMessage: "Money" },
	needMoreTimeHeader: {
		id: `${id}.needMoreTimeHeader`,
		defaultMessage: "We need a little more time to verify your application",
	},
	needMoreTimeSubHeader: {
		id: `${id}.needMoreTimeSubHeader`,
		defaultMessage:
			"We will notify you when your account is available. If you have any questions, please contact support at ",
	},
} satisfies Record<string, MessageDescriptor>;

import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.SignUpError";

export const messages = {
	pageTitle: { id: `${id}.pageTitle`, defaultMessage: "Money" },
	errorHeader: {
		id: `${id}.errorHeader`,
		defaultMessage: "There was an issue with your application",
	},
	errorSubHeader: {
		id: `${id}.errorSubHeader`,
		defaultMessage: "For assistance, please contact support at ",
	},
} satisfies Record<string, MessageDescriptor>;

import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.BusinessNameOnCard";

export const messages = {
	businessNamePlaceholder: {
		id: `${id}.businessNamePlaceholder`,
		defaultMessage: "Business name printed on card",
	},
	businessNameCheckboxLabel: {
		id: `${id}.businessNameCheckboxLabel`,
		defaultMessage: "I want to print my business name on my spend cards",
	},
	nameOnCardMax24: {
		id: `${id}.nameOnCardMax24`,
		defaultMessage: "Business name printed on card must be 24 characters or less",
	},
	businessNameInvaldCharacters: {
		id: `${id}.businessNameInvaldCharacters`,
		defaultMessage: "Name must not include special characters",
	},
	businessNameRequired: {
		id: `${id}.businessNameRequired`,
		defaultMessage:
			"Enter your business name or choose not to print a business name on your cards below",
	},
} satisfies Record<string, MessageDescriptor>;

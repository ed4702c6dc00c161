import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.NameInputs";

export const messages = {
	firstNamePlaceholder: { id: `${id}.firstNamePlaceholder`, defaultMessage: "Legal first name" },
	lastNamePlaceholder: { id: `${id}.lastNamePlaceholder`, defaultMessage: "Legal last name" },
	nameOnCardPlaceholder: {
		id: `${id}.nameOnCardPlaceholder`,
		defaultMessage: "Name printed on card",
	},
	nameOnCardAssistiveText: {
		id: `${id}.nameOnCardAssistiveText`,
		defaultMessage: "Up to 24 characters",
	},
	firstNameRequired: {
		id: `${id}.firstNameRequired`,
		defaultMessage: "Enter the legal first name",
	},
	lastNameRequired: { id: `${id}.lastNameRequired`, defaultMessage: "Enter the legal last name" },
	nameOnCardRequired: {
		id: `${id}.nameOnCardRequired`,
		defaultMessage: "Enter the name to print on the card",
	},
	nameOnCardMax24: {
		id: `${id}.nameOnCardMax24`,
		defaultMessage: "Name printed on card must be 24 characters or less",
	},
	nameOnCardInvalidCharacters: {
		id: `${id}.nameOnCardInvalidCharacters`,
		defaultMessage: "Use only the letters A to Z, apostrophes and hyphens",
	},
} satisfies Record<string, MessageDescriptor>;

import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.ManageAccount.components.CardManagement";

export const messages = {
	cardDetailsTitle: { id: `${id}.cardDetailsTitle`, defaultMessage: "Card details" },
	businessNameOverlayTitle: {
		id: `${id}.businessNameOverlayTitle`,
		defaultMessage: "Business name",
	},
	businessNameInstruction: {
		id: `${id}.businessNameInstruction`,
		defaultMessage:
			"This is how your business name will be printed on all cards issued for your account. Any already issued cards will not be updated.",
	},
	businessNameSaveButton: { id: `${id}.businessNameSaveButton`, defaultMessage: "Save" },
	businessNameTitle: {
		id: `${id}.businessNameTitle`,
		defaultMessage: "Business name printed on cards",
	},
	businessNameDefaultEmptyValue: {
		id: `${id}.businessNameDefaultEmptyValue`,
		defaultMessage: "None",
	},
	businessNameOnSaveErrorMessage: {
		id: `${id}.businessNameOnSaveErrorMessage`,
		defaultMessage:
			"Your changes could not be saved at this time. Try again using the Save button below.",
	},
} satisfies Record<string, MessageDescriptor>;

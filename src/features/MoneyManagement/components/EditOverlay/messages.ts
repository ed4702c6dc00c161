import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.EditOverlay";

export const messages = {
	notSaved: {
		id: `${id}.notSaved`,
		defaultMessage: "Your changes weren’t saved. Please try again.",
	},
} satisfies Record<string, MessageDescriptor>;

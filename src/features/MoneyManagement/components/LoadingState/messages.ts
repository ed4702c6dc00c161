import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.components.LoadingState";

export const messages = {
	loadingCardActivation: {
		id: `${id}.loadingCardActivation`,
		defaultMessage: "We are activating your card",
	},
} satisfies Record<string, MessageDescriptor>;

import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.ActivateNewCard.components.Result";

export const messages = {
	successTitle: { id: `${id}.successTitle`, defaultMessage: "Your card is ready for use" },
	successMessage: {
		id: `${id}.successMessage`,
		defaultMessage: "Start using your Brisko Money spend card for online and in-store purchases.",
	},
	successButton: { id: `${id}.successButton`, defaultMessage: "Done" },
	errorButton: { id: `${id}.errorButton`, defaultMessage: "Try again" },
} satisfies Record<string, MessageDescriptor>;

import type { MessageDescriptor } from "react-intl";

export const confirmationMessages = {
	assessmentConfirmationAlreadySentWarning: {
		id: "features.Request.views.RequestView.components.RequestActions.assessmentConfirmationAlreadySentWarning",
		defaultMessage: "Booking confirmation was sent on {sentAt}",
	},
} satisfies Record<string, MessageDescriptor>;

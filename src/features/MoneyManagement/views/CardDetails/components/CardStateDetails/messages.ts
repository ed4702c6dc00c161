/*
 * English texts and ids for the card state sections.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * Stops before the component name, which each id adds itself, so the two supportText ids stay
 * distinct.
 */
const id = "features.MoneyManagement.views.CardDetails.components";

/**
 * canceledMessage ends in a space: the date follows it by plain concatenation.
 */
export const messages = {
	etaTitle: { id: `${id}.SentDetails.etaTitle`, defaultMessage: "Estimated arrival" },
	canceledMessage: { id: `${id}.CanceledDetails.canceledMessage`, defaultMessage: "Canceled on " },
	canceledSupportText: {
		id: `${id}.CanceledDetails.supportText`,
		defaultMessage: "For assistance, please contact support at {supportEmail}",
	},
	processingSupportText: {
		id: `${id}.ProcessingDetails.supportText`,
		defaultMessage: "For assistance, please contact support at {supportEmail}",
	},
} satisfies Record<string, MessageDescriptor>;

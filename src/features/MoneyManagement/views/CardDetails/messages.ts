/*
 * English title and activation label for the card details screen, with the ids that translations
 * share.
 */
import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.CardDetails";

export const messages = {
	pageTitle: { id: `${id}.pageTitle`, defaultMessage: "Physical card" },
	activateCard: { id: `${id}.activateCard`, defaultMessage: "Activate card" },
} satisfies Record<string, MessageDescriptor>;

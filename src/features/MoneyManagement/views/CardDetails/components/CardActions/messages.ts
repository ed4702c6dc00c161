/*
 * Declares the English texts of the card actions together with the ids under which translations
 * are found. Components pass a descriptor to formatMessage, which looks up the id and falls back
 * to defaultMessage.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * Prefix of each id below; changing it without the Spanish file would cut the link to those texts.
 */
const id = "features.MoneyManagement.views.CardDetails.components.CardActions";

/**
 * satisfies checks the shape of the descriptors but keeps the exact property names, so a misspelt
 * name fails to compile where it is used.
 */
export const messages = {
	freezeCardTitle: { id: `${id}.freezeCardTitle`, defaultMessage: "Freeze card" },
	reportLostOrStolenTitle: {
		id: `${id}.reportLostOrStolen`,
		defaultMessage: "Report lost or stolen",
	},
	reportLostOrStolenMessageFirstPart: {
		id: `${id}.reportLostOrStolenMessage`,
		defaultMessage:
			"If you believe this card has been lost or stolen, contact support at {supportEmail} to cancel the card. We can also help issue a new one.",
	},
	reportLostOrStolenMessageSecondPart: {
		id: `${id}.reportLostOrStolenMessageSecondPart`,
		defaultMessage: "In the meantime, freeze the card to prevent any further use.",
	},
	notChanged: {
		id: `${id}.notChanged`,
		defaultMessage: "The card’s status wasn’t changed. Please try again.",
	},
	changeFailed: {
		id: `${id}.changeFailed`,
		defaultMessage: "Something went wrong. Please try again.",
	},
	overlayTitle: { id: `${id}.components.overlayTitle`, defaultMessage: "Freeze card" },
	overlaySubheader: {
		id: `${id}.components.overlaySubheader`,
		defaultMessage:
			"By freezing this card, future and recurring transactions will no longer be processed. You can unfreeze this card at any time.",
	},
	buttonLabel: { id: `${id}.components.buttonLabel`, defaultMessage: "Freeze card" },
} satisfies Record<string, MessageDescriptor>;

/*
 * Defines the account screen's texts, each with an id for the translations and an English default.
 * Footer reads them, and the terms page repeats the bank and disclosure texts from here.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * Must stay equal to the prefix in messages.es.ts, or the Spanish entries no longer match these
 * ids.
 */
const id = "features.MoneyManagement.views.ManageAccount";

/**
 * The satisfies check keeps the exact keys, so a misspelt message name fails to compile. The line
 * breaks in bankInformation survive on the terms page through its pre-line style.
 */
export const messages = {
	pageTitle: { id: `${id}.pageTitle`, defaultMessage: "Manage account" },
	overviewTitle: { id: `${id}.overviewTitle`, defaultMessage: "Overview" },
	accountDetailsTitle: { id: `${id}.accountDetailsTitle`, defaultMessage: "Account details" },
	routingNumberSection: { id: `${id}.routingNumberSection`, defaultMessage: "Routing number" },
	accountNumberSection: { id: `${id}.accountNumberSection`, defaultMessage: "Account number" },
	bankInfoSection: { id: `${id}.bankInfoSection`, defaultMessage: "Bank" },
	bankInformation: {
		id: `${id}.bankInformation`,
		defaultMessage:
			"Fifth Third Bank N.A., Member FDIC\n38 Fountain Square Plaza Cincinnati,\nOH 45263",
	},
	disclosuresTitle: { id: `${id}.disclosuresTitle`, defaultMessage: "Disclosures" },
	disclosuresMessage: {
		id: `${id}.disclosuresMessage`,
		defaultMessage:
			"Vantorel Inc. dba Brisko partners with Stripe Payments Company for money transmission services and account services with funds held at Fifth Third Bank N.A., Member FDIC. Brisko Money Visa® Commercial cards are powered by Stripe and issued by Celtic Bank.",
	},
	and: { id: `${id}.and`, defaultMessage: " and " },
	TermsOfService: { id: `${id}.TermsOfService`, defaultMessage: "Terms of Service" },
} satisfies Record<string, MessageDescriptor>;

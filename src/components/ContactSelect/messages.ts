const select = "components.ContactSelect" as const;

export const messages = {
	contactSelectViewTitle: { id: `${select}.contactSelectViewTitle`, defaultMessage: "Contacts" },
	primaryContact: { id: `${select}.primaryContact`, defaultMessage: "Primary Contact" },
	billingContact: { id: `${select}.billingContact`, defaultMessage: "Billing Contact" },
	primaryAndBillingContact: {
		id: `${select}.primaryAndBillingContact`,
		defaultMessage: "Primary & Billing Contact",
	},
};

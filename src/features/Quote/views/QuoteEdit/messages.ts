export const messages = {
	editContractDisclaimer: {
		id: "features.Quote.views.QuoteContractDisclaimer.ClientContractDisclaimerEdit.editContractDisclaimer",
		defaultMessage: "Edit contract / disclaimer",
	},
	addContractDisclaimer: {
		id: "features.Quote.views.QuoteContractDisclaimer.ClientContractDisclaimerEdit.addContractDisclaimer",
		defaultMessage: "Add contract / disclaimer",
	},
	paymentSettingsModalHeaderTitle: {
		id: "features.Quote.views.QuoteEditPaymentSettings.paymentSettingsModalHeaderTitle",
		defaultMessage: "Deposit Payment Settings",
	},
};

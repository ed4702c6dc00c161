/** English in every language, as on the web. */
export const englishTexts = {
	quotePreferencesSettingsTitle: "Quotes Preferences",
	acceptOnlineDepositsTitle: "Accept online deposits on portello",
	mandatoryPaymentMethodOnFileTitle: "Require payment method to be saved on file",
	invoicePreferencesSettingsTitle: "Invoices Preferences",
	payInvoicesTitle: "Accept online payments on portello",
	acceptTipsTitle: "Accept tips from clients",
	limitIncreaseTitle: "ACH Limit Increase",
};

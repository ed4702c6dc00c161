const disclaimer = "features.Quote.views.QuoteContractDisclaimer.ClientContractDisclaimerEdit";

export default {
	[`${disclaimer}.editContractDisclaimer`]: "Editar contrato / aviso legal",
	[`${disclaimer}.addContractDisclaimer`]: "Agregar contrato / aviso legal",
	"features.Quote.views.QuoteEditPaymentSettings.paymentSettingsModalHeaderTitle":
		"Opciones de pago del anticipo",
};

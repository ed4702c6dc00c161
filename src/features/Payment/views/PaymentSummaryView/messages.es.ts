const payment = "features.Payment";

export default {
	[`${payment}.views.PaymentSummaryView.title`]: "Revisar",
	[`${payment}.views.PaymentSummaryView.continueToPayButton`]: "Continuar con el pago",
	[`${payment}.views.PaymentSummaryView.payButtonLabel`]: "Pagar {amount}",
	[`${payment}.views.PaymentSummaryView.workObjectDataError`]: "No se pudo cargar lo que se paga",
	[`${payment}.views.PaymentSummaryView.paymentSettingsError`]:
		"No se pudo cargar la configuración de pagos",
	[`${payment}.views.PaymentSummaryView.clientsCanTipOverlayTitle`]:
		"Los clientes pueden dejar propina aquí",
	[`${payment}.views.PaymentSummaryView.clientsCanTipOverlayText`]:
		"Dales un momento de privacidad a los clientes cuando pagan en tu dispositivo, para que revisen, paguen y dejen propina con calma.",
	[`${payment}.views.PaymentSummaryView.clientsCanTipOverlayPrimaryButton`]: "Entendido",
	[`${payment}.views.PaymentSummaryView.clientsCanTipOverlaySecondaryButton`]:
		"No volver a mostrar",
	[`${payment}.components.PaymentAmountSection.requiredDeposit`]: "Anticipo requerido",
	[`${payment}.components.PaymentAmountSection.tipIncluded`]: "Incluye {tipAmount} de propina",
	[`${payment}.components.VaultedPaymentActionItem.defaultPaymentMethodLabel`]: "Principal",
	[`${payment}.components.PaymentLineItemsSection.PaymentSummaryView.PaymentLineItemsSection.sectionTitle`]:
		"Producto / Servicio",
	[`${payment}.components.PaymentLineItemsSection.PaymentSummaryView.PaymentLineItemsSection.unitPriceLabel`]:
		"Precio por unidad: {unitPrice}",
	[`${payment}.components.PaymentLineItemsSection.PaymentSummaryView.PaymentLineItemsSection.quantityLabel`]:
		"Cant.: {quantity}",
	[`${payment}.components.TodayPaymentSection.PaymentSummaryView.TodayPaymentSection.todaysPayment`]:
		"Pago de hoy",
	[`${payment}.components.TodayPaymentSection.PaymentSummaryView.TodayPaymentSection.requiredDeposit`]:
		"Anticipo requerido",
	[`${payment}.components.TodayPaymentSection.PaymentSummaryView.TodayPaymentSection.partialAmount`]:
		"Monto parcial",
	[`${payment}.components.TodayPaymentSection.PaymentSummaryView.TodayPaymentSection.total`]:
		"Total",
	[`${payment}.components.PaymentSummarySection.discount`]: "Descuento ({percentage} %)",
	[`${payment}.components.PaymentSummarySection.discountNoPercentage`]: "Descuento",
	[`${payment}.components.PaymentSummarySection.referralCredit`]: "Crédito por recomendación",
	[`${payment}.components.PaymentSummarySection.tax`]: "Impuesto ({percentage} %)",
	[`${payment}.components.PaymentSummarySection.taxNoPercentage`]: "Impuesto",
	[`${payment}.components.PaymentSummarySection.tipWithPercentage`]: "Propina ({percentage})",
	[`${payment}.components.PaymentSummarySection.tip`]: "Propina",
	[`${payment}.components.PaymentSummarySection.invoiceSummary`]: "Resumen de la factura",
	[`${payment}.components.PaymentSummarySection.quoteSummary`]: "Resumen del presupuesto",
	[`${payment}.components.PaymentSummarySection.subtotal`]: "Subtotal",
	[`${payment}.components.PaymentSummarySection.invoiceTotal`]: "Total de la factura",
	[`${payment}.components.PaymentSummarySection.quoteTotal`]: "Total del presupuesto",
	[`${payment}.components.PaymentSummarySection.total`]: "Total",
	[`${payment}.components.PaymentSummaryViewFooter.paymentSummaryViewFooterDisclosure`]:
		"Los pagos son seguros y están cifrados según nuestra <privacyPolicy>política de privacidad</privacyPolicy>. Al continuar, aceptas nuestros <termsAndConditions>términos y condiciones</termsAndConditions> y permites que {companyName} cobre {formattedPaymentAmount} a tu tarjeta el {date}.",
	[`${payment}.components.PaymentSummaryViewFooter.poweredBy`]: "Con tecnología de Stripe",
	[`${payment}.components.TipsContainer.sayThanksWithTip`]: "Agradece con una propina",
	[`${payment}.components.TipsContainer.tipDescription`]:
		"Agrega algo más para agradecer un trabajo bien hecho",
	[`${payment}.components.TipsContainer.tipBasedOnSubtotal`]:
		"La propina se calcula sobre el subtotal",
	[`${payment}.components.TipsSelection.customTipLabel`]: "Otra",
	[`${payment}.components.CustomTipInput.customTip`]: "Otra propina",
	[`${payment}.components.CustomTipOverlay.customTipTitle`]: "Escribe el monto",
	[`${payment}.components.CustomTipOverlay.saveButtonLabel`]: "Guardar",
	[`${payment}.components.CustomTipOverlay.negativeNumberError`]:
		"Escribe una propina mayor que $0",
	[`${payment}.components.CustomTipOverlay.customTipTooLargeError`]:
		"Qué generosidad. La propina puede ser de hasta {maxTipAmount}",
	[`${payment}.components.CustomTipOverlay.invalidCharacters`]: "Escribe un monto",
	[`${payment}.components.CustomTipOverlay.editAmountA11yLabel`]: "Monto de la propina",
	[`${payment}.components.CustomTipOverlay.exitTitle`]: "¿Seguro que quieres cancelar?",
	[`${payment}.components.CustomTipOverlay.exitMessage`]: "Se perderán los cambios sin guardar.",
};

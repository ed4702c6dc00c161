const card = "features.Job.components.ProgressInvoicingScheduleCard";

export default {
	[`${card}.cardTitle`]: "Calendario de pagos",
	[`${card}.cardAccessibilityLabel`]: "Calendario de pagos",
	[`${card}.invoiceTitle`]: "FACTURA",
	[`${card}.invoiceWithNumber`]: "FACTURA #{invoiceNumber}",
	[`${card}.statusUpcoming`]: "Próxima",
	[`${card}.requiredDepositLabel`]: "Anticipo exigido en el presupuesto",
	[`${card}.dueLabel`]: "Vence:",
	[`${card}.dueDatePlaceholder`]: "-",
	[`${card}.totalLabel`]: "Total:",
	[`${card}.balanceLabel`]: "Saldo:",
	[`${card}.createInvoiceButton`]: "Crear factura",
	[`${card}.bannerDescriptionBold`]: "El total del trabajo no coincide con el calendario de pagos.",
	[`${card}.bannerDescription`]: "Haz los cambios en Brisko web.",
	[`${card}.jobTotalInvalidBannerBold`]: "El subtotal de las facturas supera el total del trabajo.",
	[`${card}.jobTotalInvalidBannerDescription`]: "Revísalo y ajústalo.",
	[`${card}.wisetackFinancingScheduleRemoval`]:
		"Si tu cliente elige el financiamiento, este calendario se eliminará y recibirás el pago completo",
};

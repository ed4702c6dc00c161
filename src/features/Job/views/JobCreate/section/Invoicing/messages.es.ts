/**
 * Spanish texts for the invoicing section, keyed by full message id. The ids must equal those in
 * messages.ts to the letter, since a missing one makes react-intl fall back to the English
 * default.
 */
const id = "features.Job.views.JobCreate.section.Invoicing" as const;
const type = `${id}.components.InvoiceTypeSelect` as const;
const period = `${id}.components.InvoicePeriodSelect` as const;

/**
 * The name in {count} is part of the code and stays untranslated.
 */
export default {
	[`${id}.invoicingHeading`]: "Facturación",
	[`${id}.invoiceOnCloseJob`]: "Recordarme que facture al cerrar el trabajo",
	[`${id}.onePriceForDays`]: "Un precio único para las {count} visitas",
	[`${type}.howToInvoice`]: "¿Cómo quieres facturar?",
	[`${type}.eachVisit`]: "Por el trabajo de cada visita",
	[`${type}.onePrice`]: "Un precio único, sean cuantas sean las visitas",
	[`${period}.whenToInvoice`]: "¿Cuándo quieres facturar?",
	[`${period}.whenToInvoiceA11yLabel`]: "Selector del momento de facturar",
	[`${period}.lastDayOfMonth`]: "El último día de cada mes",
	[`${period}.afterEachVisit`]: "Al completar una visita",
	[`${period}.onJobClose`]: "Al cerrar el trabajo",
	[`${period}.noReminders`]: "No recordarme que facture",
	[`${id}.components.InvoiceSchedule.invoiceSummary`]: "Resumen de facturas",
};

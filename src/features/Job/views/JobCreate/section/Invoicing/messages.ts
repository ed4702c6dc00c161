/**
 * Defines the invoicing section's messages, each with an id for looking up a translation and an
 * English default. The ids are joined from the same prefixes as in the Spanish table, so a changed
 * prefix has to change in both.
 */
const id = "features.Job.views.JobCreate.section.Invoicing" as const;
const type = `${id}.components.InvoiceTypeSelect` as const;
const period = `${id}.components.InvoicePeriodSelect` as const;

/**
 * Components use the short keys, while translations go by id, so a key can be renamed without
 * touching the translations. The {count} in onePriceForDays is passed by the one-off form, which
 * shows the text only above one and so needs no singular.
 */
export const messages = {
	invoicingHeading: { id: `${id}.invoicingHeading`, defaultMessage: "Invoicing" },
	invoiceOnCloseJob: {
		id: `${id}.invoiceOnCloseJob`,
		defaultMessage: "Remind me to invoice when I close the job",
	},
	onePriceForDays: {
		id: `${id}.onePriceForDays`,
		defaultMessage: "One price for all {count} visits",
	},
	howToInvoice: { id: `${type}.howToInvoice`, defaultMessage: "How do you want to invoice?" },
	eachVisit: { id: `${type}.eachVisit`, defaultMessage: "For the work done each visit" },
	onePrice: {
		id: `${type}.onePrice`,
		defaultMessage: "One price, regardless of how many visits",
	},
	whenToInvoice: { id: `${period}.whenToInvoice`, defaultMessage: "When do you want to invoice?" },
	whenToInvoiceA11yLabel: {
		id: `${period}.whenToInvoiceA11yLabel`,
		defaultMessage: "Invoice period selector",
	},
	lastDayOfMonth: {
		id: `${period}.lastDayOfMonth`,
		defaultMessage: "The last day of every month",
	},
	afterEachVisit: {
		id: `${period}.afterEachVisit`,
		defaultMessage: "When a visit is marked complete",
	},
	onJobClose: { id: `${period}.onJobClose`, defaultMessage: "When the job is marked closed" },
	noReminders: { id: `${period}.noReminders`, defaultMessage: "Don't remind me to invoice" },
	invoiceSummary: {
		id: `${id}.components.InvoiceSchedule.invoiceSummary`,
		defaultMessage: "Invoice summary",
	},
};

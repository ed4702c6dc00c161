const id = "features.BusinessHealth.components";

export const messages = {
	businessHealthHeading: { id: `${id}.businessHealthHeading`, defaultMessage: "Business health" },
	clientsHeading: { id: `${id}.clientsHeading`, defaultMessage: "Clients" },
	newLeads: { id: `${id}.newLeads`, defaultMessage: "New leads" },
	newClients: { id: `${id}.newClients`, defaultMessage: "New clients" },
	past30Days: { id: `${id}.past30Days`, defaultMessage: "Past 30 days" },
	quotesHeading: { id: `${id}.quotesHeading`, defaultMessage: "Quotes" },
	quotesConversionRate: { id: `${id}.quotesConversionRate`, defaultMessage: "Conversion rate" },
	quotesSent: { id: `${id}.quotesSent`, defaultMessage: "Sent" },
	quotesConverted: { id: `${id}.quotesConverted`, defaultMessage: "Converted" },
	jobsHeading: { id: `${id}.jobsHeading`, defaultMessage: "Jobs" },
	jobsValue: { id: `${id}.jobsValue`, defaultMessage: "Job value" },
	visitsScheduled: { id: `${id}.visitsScheduled`, defaultMessage: "Visits scheduled" },
	thisWeek: { id: `${id}.thisWeek`, defaultMessage: "This week" },
	invoicesHeading: { id: `${id}.invoicesHeading`, defaultMessage: "Invoices" },
	invoicesAverageValue: { id: `${id}.invoicesAverageValue`, defaultMessage: "Average value" },
	invoicesTotalValue: { id: `${id}.invoicesTotalValue`, defaultMessage: "Total value" },
	invoicesIssuedPast30Days: {
		id: `${id}.invoicesIssuedPast30Days`,
		defaultMessage: "Issued past 30 days",
	},
};

export const messages = {
	dateSummaryA11yLabel: {
		id: "features.Job.components.DateSummary.dateSummaryA11yLabel",
		defaultMessage: "Date summary",
	},
	firstDate: { id: "features.Job.components.DateSummary.firstDate", defaultMessage: "First" },
	lastDate: { id: "features.Job.components.DateSummary.lastDate", defaultMessage: "Last" },
	total: { id: "features.Job.components.DateSummary.total", defaultMessage: "Total" },
	visitSummary: {
		id: "features.Job.components.VisitSummary.visitSummary",
		defaultMessage: "Visit summary",
	},
};

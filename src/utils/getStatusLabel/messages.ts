export const messages = {
	statusClientLead: { id: "utils.getStatusLabel.statusClientLead", defaultMessage: "Lead" },
	statusConverted: { id: "utils.getStatusLabel.statusConverted", defaultMessage: "Converted" },
	requestConverted: { id: "utils.getStatusLabel.requestConverted", defaultMessage: "Converted" },
	statusDraft: { id: "utils.getStatusLabel.statusDraft", defaultMessage: "Draft" },
	statusAwaitingResponse: {
		id: "utils.getStatusLabel.statusAwaitingResponse",
		defaultMessage: "Awaiting Response",
	},
	statusChangesRequested: {
		id: "utils.getStatusLabel.statusChangesRequested",
		defaultMessage: "Changes Requested",
	},
	statusApproved: { id: "utils.getStatusLabel.statusApproved", defaultMessage: "Approved" },
	statusBadDebt: { id: "utils.getStatusLabel.statusBadDebt", defaultMessage: "Bad Debt" },
	statusPastDue: { id: "utils.getStatusLabel.statusPastDue", defaultMessage: "Past Due" },
	statusPaid: { id: "utils.getStatusLabel.statusPaid", defaultMessage: "Paid" },
	statusAwaitingPayment: {
		id: "utils.getStatusLabel.statusAwaitingPayment",
		defaultMessage: "Awaiting Payment",
	},
	statusSentNotDue: {
		id: "utils.getStatusLabel.statusSentNotDue",
		defaultMessage: "Sent Not Due",
	},
	statusActive: { id: "utils.getStatusLabel.statusActive", defaultMessage: "Active" },
	visitActive: { id: "utils.getStatusLabel.visitActive", defaultMessage: "Active" },
	statusToday: { id: "utils.getStatusLabel.statusToday", defaultMessage: "Today" },
	statusLate: { id: "utils.getStatusLabel.statusLate", defaultMessage: "Late" },
	visitLate: { id: "utils.getStatusLabel.visitLate", defaultMessage: "Late" },
	statusUnscheduled: {
		id: "utils.getStatusLabel.statusUnscheduled",
		defaultMessage: "Unscheduled",
	},
	statusActionRequired: {
		id: "utils.getStatusLabel.statusActionRequired",
		defaultMessage: "Action Required",
	},
	statusRequiresInvoicing: {
		id: "utils.getStatusLabel.statusRequiresInvoicing",
		defaultMessage: "Requires Invoicing",
	},
	statusArchived: { id: "utils.getStatusLabel.statusArchived", defaultMessage: "Archived" },
	requestArchived: { id: "utils.getStatusLabel.requestArchived", defaultMessage: "Archived" },
	statusUpcoming: { id: "utils.getStatusLabel.statusUpcoming", defaultMessage: "Upcoming" },
	visitUpcoming: { id: "utils.getStatusLabel.visitUpcoming", defaultMessage: "Upcoming" },
	statusNew: { id: "utils.getStatusLabel.statusNew", defaultMessage: "New" },
	statusAssesmentCompleted: {
		id: "utils.getStatusLabel.statusAssesmentCompleted",
		defaultMessage: "Assessment completed",
	},
	statusOverdue: { id: "utils.getStatusLabel.statusOverdue", defaultMessage: "Overdue" },
	statusCompleted: { id: "utils.getStatusLabel.statusCompleted", defaultMessage: "Completed" },
};

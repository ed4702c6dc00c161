import type { MessageDescriptor } from "react-intl";

export const messages = {
	formattedDateTodayLabel: {
		id: "features.WorkList.formattedDateTodayLabel",
		defaultMessage: "Today",
	},
	due: { id: "features.WorkList.due", defaultMessage: "Due {date}" },
	leftToPay: {
		id: "features.WorkList.leftToPay",
		defaultMessage: "{balance} left of {total}",
	},
	properties: { id: "features.WorkList.properties", defaultMessage: "{count} properties" },
	quoteNumber: { id: "features.WorkList.quoteNumber", defaultMessage: "Quote #{number}" },
	jobNumber: { id: "features.WorkList.jobNumber", defaultMessage: "Job #{number}" },
	invoiceNumber: { id: "features.WorkList.invoiceNumber", defaultMessage: "Invoice #{number}" },
} satisfies Record<string, MessageDescriptor>;

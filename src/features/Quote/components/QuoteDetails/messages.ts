import type { MessageDescriptor } from "react-intl";

export const messages = {
	jobTitleLabel: {
		id: "features.Quote.components.QuoteDetails.QuoteDetailsCard.jobTitleLabel",
		defaultMessage: "Job title",
	},
	editLabel: {
		id: "features.Quote.components.QuoteDetails.QuoteDetailsCard.editLabel",
		defaultMessage: "Edit details",
	},
} satisfies Record<string, MessageDescriptor>;

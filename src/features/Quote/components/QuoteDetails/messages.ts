/*
 * Defines the default English texts for the quote details, in one set for the card and another for
 * the edit form, which imports its set under the name `messages`.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * `satisfies` checks each entry's shape yet keeps the exact keys, so a misspelt key fails to
 * compile.
 */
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

const edit = "features.Quote.components.QuoteDetails.QuoteDetailsEdit" as const;

/**
 * The Spanish texts repeat these ids as keys, so a renamed id must change there too.
 */
export const editMessages = {
	QuoteDetailsEdit: { id: `${edit}.QuoteDetailsEdit`, defaultMessage: "Quote details" },
	placeholder: { id: `${edit}.placeholder`, defaultMessage: "Job title" },
	jobTitleRequired: {
		id: `${edit}.jobTitleRequired`,
		defaultMessage: "Job title is required when offering Wisetack financing",
	},
	serverValidationError: {
		id: `${edit}.serverValidationError`,
		defaultMessage: "Job title cannot be saved. The following changes need to be made:",
	},
	saveButtonLabel: { id: `${edit}.saveButtonLabel`, defaultMessage: "Save Details" },
} satisfies Record<string, MessageDescriptor>;

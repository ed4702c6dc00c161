import type { MessageDescriptor } from "react-intl";

const view = "features.Quote.views.QuoteView" as const;

export const messages = {
	loadingA11yLabel: { id: `${view}.loadingA11yLabel`, defaultMessage: "loading" },
	quoteTabTitle: { id: `${view}.quoteTabTitle`, defaultMessage: "Quote" },
	quoteTabA11yTitle: { id: `${view}.quoteTabA11yTitle`, defaultMessage: "Quote" },
	notesTabTitle: { id: `${view}.notesTabTitle`, defaultMessage: "Notes" },
	notesTabA11yTitle: { id: `${view}.notesTabA11yTitle`, defaultMessage: "Notes" },
	emptyNotesList: { id: `${view}.emptyNotesList`, defaultMessage: "Quote #{number} has no notes" },
	firstQuoteCreatedOverlayTitle: {
		id: `${view}.firstQuoteCreatedOverlayTitle`,
		defaultMessage: "First quote created!",
	},
	firstQuoteCreatedOverlayPrimaryActionButtonLabel: {
		id: `${view}.firstQuoteCreatedOverlayPrimaryActionButtonLabel`,
		defaultMessage: "Done",
	},
	firstQuoteCreatedOverlayHeader: {
		id: `${view}.firstQuoteCreatedOverlayHeader`,
		defaultMessage: "Quote for {name} for {amount} created",
	},
} satisfies Record<string, MessageDescriptor>;

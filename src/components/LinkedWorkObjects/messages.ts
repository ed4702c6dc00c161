import type { MessageDescriptor } from "react-intl";

const block = "components.LinkedWorkObjects" as const;
const row = `${block}.components.LinkedWorkObjectsActionItem` as const;

/** "'#'" is the literal sign before a record's number, a bare "#" is the count. */
export const messages = {
	createdFromTitle: { id: `${block}.createdFromTitle`, defaultMessage: "Created From" },
	usedForTitle: { id: `${block}.usedForTitle`, defaultMessage: "Used For" },
	request: { id: `${block}.ListItemTitleRequest`, defaultMessage: "Request" },
	quote: { id: `${block}.ListItemTitleQuote`, defaultMessage: "Quote #{objectNumber}" },
	job: { id: `${block}.ListItemTitleJob`, defaultMessage: "Job #{objectNumber}" },
	createdFromRequestLabel: {
		id: `${row}.createdFromRequestLabel`,
		defaultMessage: "Created from {itemCount, plural, one {request} other {# requests}}",
	},
	createdFromQuoteLabel: {
		id: `${row}.createdFromQuoteLabel`,
		defaultMessage:
			"Created from {itemCount, plural, one {quote '#'{firstObjectNumber}} other {# quotes}}",
	},
	createdFromJobLabel: {
		id: `${row}.createdFromJobsLabel`,
		defaultMessage:
			"Created from {itemCount, plural, one {job '#'{firstObjectNumber}} other {# jobs}}",
	},
	usedForRequestLabel: {
		id: `${row}.usedForRequestLabel`,
		defaultMessage: "Used for {itemCount, plural, one {request} other {# requests}}",
	},
	usedForQuoteLabel: {
		id: `${row}.usedForQuoteLabel`,
		defaultMessage:
			"Used for {itemCount, plural, one {quote '#'{firstObjectNumber}} other {# quotes}}",
	},
	usedForJobLabel: {
		id: `${row}.usedForJobsLabel`,
		defaultMessage: "Used for {itemCount, plural, one {job '#'{firstObjectNumber}} other {# jobs}}",
	},
} satisfies Record<string, MessageDescriptor>;

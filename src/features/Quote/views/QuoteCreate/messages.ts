import type { MessageDescriptor } from "react-intl";

export const messages = {
	quoteCreate: {
		id: "features.Quote.views.QuoteCreate.quoteCreate",
		defaultMessage: "New quote",
	},
	serverValidationError: {
		id: "features.Quote.views.QuoteCreate.serverValidationError",
		defaultMessage: "To save this quote, the following changes must be made:",
	},
	clientRequired: {
		id: "features.Quote.views.QuoteCreate.clientRequired",
		defaultMessage: "Select a client",
	},
	propertyRequired: {
		id: "features.Quote.views.QuoteCreate.propertyRequired",
		defaultMessage: "Select a property",
	},
	lineItemsRequired: {
		id: "features.Quote.views.QuoteCreate.lineItemsRequired",
		defaultMessage: "Add at least one line item",
	},
	jobTitleRequired: {
		id: "features.Quote.views.QuoteCreate.jobTitleRequired",
		defaultMessage: "Job title is required when offering Wisetack financing",
	},
	savedBeforeTitle: {
		id: "features.Quote.views.QuoteCreate.savedBeforeTitle",
		defaultMessage: "This quote had been saved already",
	},
	savedBeforeDescription: {
		id: "features.Quote.views.QuoteCreate.savedBeforeDescription",
		defaultMessage: "What you changed since then isn't in it yet. Please add it to the quote.",
	},
	save: {
		id: "features.Quote.views.QuoteCreate.components.SaveButton.save",
		defaultMessage: "Save",
	},
	reviewAndSend: {
		id: "features.Quote.views.QuoteCreate.components.SaveButton.reviewAndSend",
		defaultMessage: "Review and Send",
	},
	serviceForSectionTitle: {
		id: "features.Quote.views.QuoteCreate.components.QuoteCreateFormContent.serviceForSectionTitle",
		defaultMessage: "Service for",
	},
	productServiceSectionTitle: {
		id: "features.Quote.views.QuoteCreate.components.QuoteCreateFormContent.productServiceSectionTitle",
		defaultMessage: "Product / Service",
	},
	additionalDetailsTitle: {
		id: "features.Quote.views.QuoteCreate.components.QuoteCreateFormContent.additionalDetailsTitle",
		defaultMessage: "Additional details",
	},
	totalLabel: {
		id: "features.Quote.views.QuoteCreate.components.QuoteCreateFormContent.totalLabel",
		defaultMessage: "Total",
	},
	subtotalLabel: {
		id: "features.Quote.views.QuoteCreate.components.QuoteCreateFormContent.subtotalLabel",
		defaultMessage: "Subtotal",
	},
	addToQuote: {
		id: "features.Quote.views.QuoteCreate.components.QuoteCreateFormContent.addToQuote",
		defaultMessage: "Add to Quote",
	},
	overviewSectionTitle: {
		id: "features.Quote.views.QuoteCreate.components.QuoteCreateDetails.overviewSectionTitle",
		defaultMessage: "Overview",
	},
	jobTitle: {
		id: "features.Quote.views.QuoteCreate.components.QuoteCreateDetails.jobTitle",
		defaultMessage: "Job title",
	},
	choiceSetsCardA11YLabel: {
		id: "features.Quote.QuoteChoiceSets.choiceSetsCardA11YLabel",
		defaultMessage: "Option sets card",
	},
	choiceSetsCardTitleA11YLabel: {
		id: "features.Quote.QuoteChoiceSets.choiceSetsCardTitleA11YLabel",
		defaultMessage: "Option set",
	},
	choiceSetActions: {
		id: "features.Quote.QuoteChoiceSets.choiceSetActions",
		defaultMessage: "More actions for {name}",
	},
	removeChoiceSet: {
		id: "features.Quote.QuoteChoiceSets.removeChoiceSet",
		defaultMessage: "Remove option set",
	},
	menuHeading: {
		id: "features.Quote.views.QuoteCreate.components.CreationOptionsMenu.heading",
		defaultMessage: "Your first quote",
	},
	sendToSelfHeading: {
		id: "features.Quote.views.QuoteCreate.components.CreationOptionsMenu.sendToSelfHeading",
		defaultMessage: "See a sample quote",
	},
	sendToSelfDescription: {
		id: "features.Quote.views.QuoteCreate.components.CreationOptionsMenu.sendToSelfDescription",
		defaultMessage: "Send it to yourself to see what your clients will get",
	},
	sendToClientHeading: {
		id: "features.Quote.views.QuoteCreate.components.CreationOptionsMenu.sendToClientHeading",
		defaultMessage: "Start a blank quote",
	},
	sendToClientDescription: {
		id: "features.Quote.views.QuoteCreate.components.CreationOptionsMenu.sendToClientDescription",
		defaultMessage: "Price some work for a client",
	},
	menuWaiting: {
		id: "features.Quote.views.QuoteCreate.components.CreationOptionsMenu.activityIndicatorMessage",
		defaultMessage: "Creating a sample quote",
	},
	prefillClientMessage: {
		id: "features.Quote.views.QuoteCreate.components.CreationOptionsMenu.prefillClientMessage",
		defaultMessage:
			"Thank you for asking us for a quote. Please look it over, and approve it here when you are ready.",
	},
	prefillJobTitle: {
		id: "features.Quote.views.QuoteCreate.components.CreationOptionsMenu.prefillJobTitle",
		defaultMessage: "Sample quote",
	},
} satisfies Record<string, MessageDescriptor>;

import type { MessageDescriptor } from "react-intl";

const view =
	"features.Experiment.POS.views.POSProductOrServiceUpsert.POSProductOrServiceUpsert" as const;

export const messages = {
	editTitle: { id: `${view}.editTitle`, defaultMessage: "Edit line item" },
	createTitle: { id: `${view}.createTitle`, defaultMessage: "Create line item" },
	saveButtonLabel: { id: `${view}.saveButtonLabel`, defaultMessage: "Save Line Item" },
	nameLabel: { id: `${view}.nameLabel`, defaultMessage: "Name" },
	nameRequired: { id: `${view}.nameRequired`, defaultMessage: "Enter a name" },
	descriptionLabel: { id: `${view}.descriptionLabel`, defaultMessage: "Description" },
	unitPriceLabel: { id: `${view}.unitPriceLabel`, defaultMessage: "Unit Price" },
	removeLabel: { id: `${view}.removeLabel`, defaultMessage: "Delete from list" },
	removeConfirmTitle: { id: `${view}.removeConfirmTitle`, defaultMessage: "Delete line item?" },
	serverValidationError: {
		id: `${view}.serverValidationError`,
		defaultMessage: "Line item can't be saved. The following changes need to be made:",
	},
	removalError: { id: `${view}.removalError`, defaultMessage: "Line item can't be deleted" },
} satisfies Record<string, MessageDescriptor>;

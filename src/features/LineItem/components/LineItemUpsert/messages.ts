export const messages = {
	lineItemAddModalTitle: {
		id: "features.LineItem.components.LineItemUpsert.lineItemAddModalTitle",
		defaultMessage: "Add line item",
	},
	lineItemEditModalTitle: {
		id: "features.LineItem.components.LineItemUpsert.lineItemEditModalTitle",
		defaultMessage: "Edit line item",
	},
	serverValidationError: {
		id: "features.LineItem.components.LineItemUpsert.serverValidationError",
		defaultMessage: "Line item can't be saved. The following changes need to be made:",
	},
	removalError: {
		id: "features.LineItem.components.LineItemUpsert.removalError",
		defaultMessage: "Line item can't be removed:",
	},
	uploadFailed: {
		id: "features.LineItem.components.LineItemUpsert.uploadFailed",
		defaultMessage: "This image could not be uploaded and won't be saved. Tap it to choose again.",
	},
	save: { id: "features.LineItem.components.LineItemUpsert.save", defaultMessage: "Save" },
	typeDropdownLabel: {
		id: "features.LineItem.components.LineItemUpsert.typeDropdownLabel",
		defaultMessage: "Type",
	},
	product: { id: "features.LineItem.components.LineItemUpsert.product", defaultMessage: "Product" },
	service: { id: "features.LineItem.components.LineItemUpsert.service", defaultMessage: "Service" },
	lineItemNameLabel: {
		id: "features.LineItem.components.LineItemUpsert.lineItemNameLabel",
		defaultMessage: "Name",
	},
	productOrServiceNameRequired: {
		id: "features.LineItem.components.LineItemUpsert.productOrServiceNameRequired",
		defaultMessage: "Enter a name",
	},
	lineItemDescriptionLabel: {
		id: "features.LineItem.components.LineItemUpsert.lineItemDescriptionLabel",
		defaultMessage: "Description",
	},
	lineItemUnitPriceLabel: {
		id: "features.LineItem.components.LineItemUpsert.lineItemUnitPriceLabel",
		defaultMessage: "Unit price",
	},
	lineItemQuantityLabel: {
		id: "features.LineItem.components.LineItemUpsert.lineItemQuantityLabel",
		defaultMessage: "Quantity",
	},
	serviceDate: {
		id: "features.LineItem.components.LineItemUpsert.serviceDate",
		defaultMessage: "Service date",
	},
	itemTotal: {
		id: "features.LineItem.components.LineItemUpsert.itemTotal",
		defaultMessage: "Item total",
	},
	attachImage: {
		id: "features.LineItem.components.LineItemUpsert.attachImage",
		defaultMessage: "Image",
	},
	addImage: {
		id: "features.LineItem.components.LineItemUpsert.addImage",
		defaultMessage: "Add image",
	},
	imageWord: {
		id: "features.LineItem.components.LineItemUpsert.imageWord",
		defaultMessage: "image",
	},
	saveAsProductOrService: {
		id: "features.LineItem.components.LineItemUpsert.saveAsProductOrService",
		defaultMessage: "Save to products and services",
	},
	taxable: { id: "features.LineItem.components.LineItemUpsert.taxable", defaultMessage: "Taxable" },
	markAsOptionalLabel: {
		id: "features.LineItem.components.LineItemUpsert.markAsOptionalLabel",
		defaultMessage: "Optional",
	},
	markAsOptionalDescription: {
		id: "features.LineItem.components.LineItemUpsert.markAsOptionalDescription",
		defaultMessage: "The client can leave it out",
	},
	recommendLineItemLabel: {
		id: "features.LineItem.components.LineItemUpsert.recommendLineItemLabel",
		defaultMessage: "Recommended",
	},
	recommendLineItemDescription: {
		id: "features.LineItem.components.LineItemUpsert.recommendLineItemDescription",
		defaultMessage: "Ticked when the client opens the quote",
	},
	removeLineItemLabel: {
		id: "features.LineItem.components.LineItemUpsert.removeLineItemLabel",
		defaultMessage: "Remove line item",
	},
	removeConfirmTitle: {
		id: "features.LineItem.components.LineItemUpsert.removeConfirmTitle",
		defaultMessage: "Remove line item?",
	},
	cancelFileUploadTitle: {
		id: "features.LineItem.components.LineItemUpsert.cancelFileUploadTitle",
		defaultMessage: "Stop the upload?",
	},
	cancelFileUploadDetail: {
		id: "features.LineItem.components.LineItemUpsert.cancelFileUploadDetail",
		defaultMessage: "The image won't be saved with the line item.",
	},
	cancelFileUploadCancel: {
		id: "features.LineItem.components.LineItemUpsert.cancelFileUploadCancel",
		defaultMessage: "Keep uploading",
	},
	cancelFileUploadStop: {
		id: "features.LineItem.components.LineItemUpsert.cancelFileUploadStop",
		defaultMessage: "Stop",
	},
};

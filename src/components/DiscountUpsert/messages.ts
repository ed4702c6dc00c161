export const messages = {
	addDiscount: { id: "components.DiscountUpsert.addDiscount", defaultMessage: "Add discount" },
	editDiscount: { id: "components.DiscountUpsert.editDiscount", defaultMessage: "Edit discount" },
	inputFieldPlaceholder: {
		id: "components.DiscountUpsert.inputFieldPlaceholder",
		defaultMessage: "Discount",
	},
	discountSaveButton: {
		id: "components.DiscountUpsert.discountSaveButton",
		defaultMessage: "Save Discount",
	},
	removeDiscount: {
		id: "components.DiscountUpsert.removeDiscount",
		defaultMessage: "Remove Discount",
	},
	negativeNumberError: {
		id: "components.DiscountUpsert.negativeNumberError",
		defaultMessage: "Enter a number greater than zero",
	},
	tooHighError: {
		id: "components.DiscountUpsert.tooHighError",
		defaultMessage: "Discount can't be more than the total",
	},
	serverValidationError: {
		id: "components.DiscountUpsert.serverValidationError",
		defaultMessage: "Discount can't be saved. The following changes need to be made:",
	},
	percentLabel: {
		id: "components.DiscountUpsert.components.percentLabel",
		defaultMessage: "Percent (%)",
	},
	fixedLabel: { id: "components.DiscountUpsert.components.fixedLabel", defaultMessage: "Fixed" },
};

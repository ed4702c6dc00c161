export const messages = {
	headerTitle: { id: "components.DiscountCard.headerTitle", defaultMessage: "Discount" },
	discountCardA11YLabel: {
		id: "components.DiscountCard.discountCardA11YLabel",
		defaultMessage: "Discount Card Component",
	},
};

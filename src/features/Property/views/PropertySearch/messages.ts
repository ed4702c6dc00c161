const id = "features.Property.views.PropertySearch" as const;

export const messages = {
	PropertySearch: { id: `${id}.PropertySearch`, defaultMessage: "Add property" },
	NewPropertyA11y: { id: `${id}.NewPropertyA11y`, defaultMessage: "New property" },
	workListLabel: { id: `${id}.workListLabel`, defaultMessage: "properties" },
	billingAddress: { id: "features.Property.billingAddress", defaultMessage: "Billing" },
};

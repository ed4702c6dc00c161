export const messages = {
	clientDefaultTitle: {
		id: "components.ClientAndPropertyActionItems.components.ClientActionItem.clientDefaultTitle",
		defaultMessage: "Client",
	},
	propertyDefaultTitle: {
		id: "components.ClientAndPropertyActionItems.components.PropertyActionItem.propertyDefaultTitle",
		defaultMessage: "Property",
	},
	billingProperty: {
		id: "components.ClientAndPropertyActionItems.components.FormattedPropertyAddress.billingProperty",
		defaultMessage: "Billing",
	},
};

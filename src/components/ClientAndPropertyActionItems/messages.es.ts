export default {
	"components.ClientAndPropertyActionItems.components.ClientActionItem.clientDefaultTitle":
		"Cliente",
	"components.ClientAndPropertyActionItems.components.PropertyActionItem.propertyDefaultTitle":
		"Propiedad",
	"components.ClientAndPropertyActionItems.components.FormattedPropertyAddress.billingProperty":
		"Facturación",
};

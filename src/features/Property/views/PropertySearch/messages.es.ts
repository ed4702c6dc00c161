const id = "features.Property.views.PropertySearch";

export default {
	[`${id}.PropertySearch`]: "Agregar propiedad",
	[`${id}.NewPropertyA11y`]: "Nueva propiedad",
	[`${id}.workListLabel`]: "propiedades",
	"features.Property.billingAddress": "Facturación",
};

const id = "features.Client.views.ClientPropertiesView";

export default {
	[`${id}.addA11yLabel`]: "Agregar una propiedad",
	[`${id}.propertiesTitle`]: "Propiedades",
	[`${id}.editButton`]: "Editar",
	[`${id}.taxRateLabel`]: "Impuesto",
	[`${id}.noProperties`]: "Aquí estarán los lugares donde trabajas para este cliente.",
};

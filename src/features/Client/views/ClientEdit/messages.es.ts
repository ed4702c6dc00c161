const id = "features.Client.views.ClientEdit";

export default {
	[`${id}.ClientEdit`]: "{section, select, billing {Editar facturación} other {Editar cliente}}",
	[`${id}.serverValidationError`]: "No se puede guardar el cliente. Hay que hacer estos cambios:",
	[`${id}.save`]: "Guardar",
};

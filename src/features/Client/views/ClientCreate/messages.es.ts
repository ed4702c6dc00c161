const id = "features.Client.views.ClientCreate";

export default {
	[`${id}.clientCreate`]: "Nuevo cliente",
	[`${id}.billingCardTitle`]: "Dirección de facturación",
	[`${id}.serverValidationError`]: "No se puede guardar el cliente. Hay que hacer estos cambios:",
	"features.Experiment.POS.components.Clients.ClientCreate.firstNameRequired":
		"El nombre es obligatorio",
	[`${id}.save`]: "Guardar",
};

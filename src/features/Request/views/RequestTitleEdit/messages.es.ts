const id = "features.Request.views.RequestTitleEdit";

export default {
	[`${id}.requestTitleEditAddTitle`]: "Agregar título",
	[`${id}.requestTitleEditEditTitle`]: "Editar título",
	[`${id}.serverValidationError`]: "No se puede guardar el título. Hay que cambiar lo siguiente:",
	[`${id}.placeholder`]: "Título de la solicitud",
	[`${id}.saveButtonLabel`]: "Guardar título",
};

const id = "features.MoneyManagement.views.ManageAccount.components.CardManagement";

export default {
	[`${id}.cardDetailsTitle`]: "Datos de las tarjetas",
	[`${id}.businessNameOverlayTitle`]: "Nombre de la empresa",
	[`${id}.businessNameInstruction`]:
		"Así se imprimirá el nombre de tu empresa en todas las tarjetas de tu cuenta. Las que ya se emitieron no cambian.",
	[`${id}.businessNameSaveButton`]: "Guardar",
	[`${id}.businessNameTitle`]: "Nombre de la empresa en las tarjetas",
	[`${id}.businessNameDefaultEmptyValue`]: "Ninguno",
	[`${id}.businessNameOnSaveErrorMessage`]:
		"No se pudieron guardar los cambios. Vuelve a intentarlo con el botón Guardar.",
};

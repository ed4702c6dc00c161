const id = "components.ClientContactDetailsCard";

export default {
	[`${id}.contactDetailsCardA11YLabel`]: "Datos de contacto del cliente",
	[`${id}.contactDetailsCardTitle`]: "Datos de contacto",
	[`${id}.primaryPhoneNumberA11yLabel`]: "Número de teléfono principal",
	[`${id}.primaryEmailA11yLabel`]: "Correo principal",
	[`${id}.copiedEmail`]: "Correo copiado",
	[`${id}.singlePhoneLabel`]: "Teléfono",
	[`${id}.copiedNumber`]: "Número copiado",
	[`${id}.singleEmailLabel`]: "Correo",
	[`${id}.contactDetailOptionsA11yHint`]:
		"Toca para ver las opciones, mantén presionado para copiar",
};

const id = "features.MoneyManagement.views.ActivateNewCard.components.LastFourForm";

export default {
	[`${id}.heading`]: "Activa tu tarjeta de gasto",
	[`${id}.last4`]: "Escribe los últimos 4 dígitos del número de tu tarjeta.",
	[`${id}.missingCard`]:
		"¿No los tienes? Regresa para activar tu tarjeta cuando te llegue por correo.",
	[`${id}.enterLast4`]: "Escribe los últimos 4 dígitos",
	[`${id}.saveButtonLabel`]: "Continuar",
	[`${id}.enter4Digits`]: "Escribe 4 dígitos",
	[`${id}.specialChar`]: "Quita el carácter especial",
	[`${id}.invalidCard`]: "Número de tarjeta no válido",
};

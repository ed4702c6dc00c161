const card = "features.Payment.components.BriskoPaymentsReviewDetails.EnterCardDetails";

export default {
	[`${card}.cardLabel`]: "Tarjeta",
	[`${card}.invalidCardMessage`]: "Se necesita una tarjeta válida",
	[`${card}.nameOnCardText`]: "Nombre en la tarjeta",
	[`${card}.nameOnCardRequired`]: "Se necesita el nombre",
	[`${card}.keepCardOnFileSwitch`]: "Guardar esta tarjeta",
	[`${card}.cardIsOnFile`]: "Esta tarjeta está guardada",
	[`${card}.fieldUnavailable`]: "Ahora no se pueden ingresar tarjetas. Revisa tu conexión.",
	[`${card}.noProcessor`]: "Ahora no se pueden ingresar tarjetas. Elige otra forma de pago.",
};

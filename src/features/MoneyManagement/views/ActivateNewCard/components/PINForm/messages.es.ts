const id = "features.MoneyManagement.views.ActivateNewCard.components.PINForm";

export default {
	[`${id}.heading`]: "Elige tu PIN de 4 dígitos",
	[`${id}.enterPIN`]: "Escribe el PIN",
	[`${id}.confirmPIN`]: "Confirma el PIN",
	[`${id}.enter4Digits`]: "Escribe 4 dígitos",
	[`${id}.specialChar`]: "Quita el carácter especial",
	[`${id}.pinMismatch`]: "El PIN no coincide",
	[`${id}.tAndcCopy`]: "Al activar esta tarjeta aceptas:",
	[`${id}.stripeESignDisclosure`]: "Divulgación de firma electrónica de Stripe",
	[`${id}.celticBankAuthorizedUserTerms`]: "Términos para usuarios autorizados (Celtic Bank)",
	[`${id}.applePayTerms`]: "Términos de Apple Pay (Celtic Bank)",
	[`${id}.and`]: "{first}, {second} y {third}",
	[`${id}.buttonLabel`]: "Activar tarjeta",
	[`${id}.errorTitle`]: "Algo salió mal",
	[`${id}.invalidCardNumber`]: "Número de tarjeta no válido",
	[`${id}.genericErrorMessage`]: "Inténtalo de nuevo",
};

const id = "features.MoneyManagement.views.MoveMoney";

export default {
	[`${id}.topNavHeaderTitle`]: "Mover dinero",
	[`${id}.topNavHeaderRightAccessibilityLabel`]: "Cerrar",
	[`${id}.wizardTitle`]: "Transferencia ACH",
	[`${id}.initialStepTitle`]: "¿A dónde quieres enviar dinero?",
	[`${id}.movementTypeStepTitle`]: "¿Con qué rapidez quieres enviarlo?",
	[`${id}.formStepTitle`]: "¿Cuánto quieres transferir?",
	[`${id}.reviewStepTitle`]: "Revisa tu transferencia",
	[`${id}.transferInitiated`]: "Transferencia iniciada",
	[`${id}.expectedArrivalDate`]: "Llegará en unos dos días hábiles",
	[`${id}.expectedArrivalDateExpressACH`]: "Llegará como muy tarde el próximo día hábil",
	[`${id}.errorButton`]: "Reintentar",
};

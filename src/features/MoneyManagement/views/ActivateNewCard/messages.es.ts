const id = "features.MoneyManagement.views.ActivateNewCard";

export default {
	[`${id}.modalTitle`]: "Activación de tarjeta",
	[`${id}.alertTitle`]: "¿Cancelar la activación?",
	[`${id}.alertBody`]: "Usa el enlace de activación cuando quieras activarla",
	[`${id}.alertCancel`]: "Volver",
	[`${id}.alertLeave`]: "Salir",
	[`${id}.step`]: "Paso {step} de {count}",
};

const id = "features.MoneyManagement.views.ActivateNewCard.components.Result";

export default {
	[`${id}.successTitle`]: "Tu tarjeta está lista para usarse",
	[`${id}.successMessage`]:
		"Ya puedes usar tu tarjeta Brisko Money para comprar en línea y en tiendas.",
	[`${id}.successButton`]: "Listo",
	[`${id}.errorButton`]: "Reintentar",
};

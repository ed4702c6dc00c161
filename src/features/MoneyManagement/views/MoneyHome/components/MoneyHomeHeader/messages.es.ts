/**
 * Maps the header's message ids to Spanish texts; the amount placeholder must keep its name.
 */
const id = "features.MoneyManagement.views.MoneyHome.components.MoneyHomeHeader";

export default {
	[`${id}.pendingAmount`]: "{amount} pendientes",
	[`${id}.cardOnTheWay`]: "¡Tu tarjeta está en camino!",
	[`${id}.onceReceived`]:
		"Cuando la recibas, actívala para empezar a recibir en esta cuenta tus depósitos de Brisko Payments.",
};

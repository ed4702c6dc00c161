const id = "features.MoneyManagement.views.MoneyHome.components.WelcomeMessage";

export default {
	[`${id}.welcomeHeader`]: "Te damos la bienvenida a Brisko Money",
	[`${id}.welcomeSubHeader`]: "Tu cuenta ya está activa y tu tarjeta está en camino",
	[`${id}.buttonLabel`]: "Entendido",
};

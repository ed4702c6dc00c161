const id = "features.SignUp.views.BusinessGoal";
const content = `${id}.components`;

export default {
	[`${id}.finishButtonLabel`]: "Siguiente",
	[`${id}.serverValidationError`]: "No se puede guardar el perfil de la empresa.",
	[`${id}.businessGoalError`]: "Dinos cuál es tu mayor prioridad.",
	[`${content}.businessPriorityTitle`]: "Elige la prioridad de tu negocio",
	[`${content}.goalRunEfficiently`]: "Trabajar con más eficiencia",
	[`${content}.goalRunEfficientlyInfo`]:
		"Recupera tiempo con una agenda y unos procesos más sencillos",
	[`${content}.goalGetMoreCustomers`]: "Conseguir más clientes",
	[`${content}.goalGetMoreCustomersInfo`]:
		"Atrae más prospectos y conviértelos en clientes con menos esfuerzo",
};

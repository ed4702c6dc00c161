const id = "features.Home.components.TimeTracked";

export default {
	[`${id}.thisWeek`]: "Esta semana",
	[`${id}.viewTimesheet`]: "Ver horas",
	[`${id}.totalCompletedTime`]: "Tiempo total completado",
};

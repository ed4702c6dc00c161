const id = "features.Schedule.components.ListScheduleItem";

export default {
	[`${id}.DefaultTitle`]: "Título desconocido",
	[`${id}.AnytimeLabel`]: "En cualquier momento",
	[`${id}.ItemTimeFallback`]: "Hora desconocida",
	[`${id}.activeTimer`]: "Duración del cronómetro activo",
};

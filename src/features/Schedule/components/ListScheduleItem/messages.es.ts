const id = "features.Schedule.components.ListScheduleItem";

export default {
	[`${id}.DefaultTitle`]: "Título desconocido",
	[`${id}.AnytimeLabel`]: "A cualquier hora",
	[`${id}.ItemTimeFallback`]: "Hora desconocida",
	[`${id}.activeTimer`]: "Duración del cronómetro activo",
};

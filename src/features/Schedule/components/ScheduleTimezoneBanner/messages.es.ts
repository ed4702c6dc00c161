const id = "features.Schedule.components.ScheduleTimezoneBanner";

export default {
	[`${id}.scheduleTimezoneBannerMessage`]:
		"Las horas se muestran en la zona horaria de tu cuenta ({timezone}).",
	[`${id}.scheduleTimezoneBannerButton`]: "Cerrar",
};

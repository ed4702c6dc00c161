const id = "features.Schedule.components.ScheduleAppointmentsBottomSheet";

export default {
	[`${id}.teamViewAnytimeHeading`]: "En cualquier momento del {date} para {name}",
	[`${id}.dayViewAnytimeHeading`]: "En cualquier momento del {date}",
	[`${id}.teamViewScheduledHeading`]: "{time}, {date}, para {name}",
	[`${id}.dayViewScheduledHeading`]: "{time}, {date}",
	[`${id}.createJobBottomOption`]: "Nuevo trabajo",
	[`${id}.createRequestBottomOption`]: "Nueva solicitud",
	[`${id}.addTaskBottomOption`]: "Agregar tarea",
};

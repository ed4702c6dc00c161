const id = "features.Schedule.components.ScheduleAppointmentsBottomSheet";

export default {
	[`${id}.teamViewAnytimeHeading`]: "A cualquier hora, {date}, para {name}",
	[`${id}.dayViewAnytimeHeading`]: "A cualquier hora, {date}",
	[`${id}.teamViewScheduledHeading`]: "{time}, {date}, para {name}",
	[`${id}.dayViewScheduledHeading`]: "{time}, {date}",
	[`${id}.createJobBottomOption`]: "Nuevo trabajo",
	[`${id}.createRequestBottomOption`]: "Nueva solicitud",
	[`${id}.addTaskBottomOption`]: "Agregar tarea",
};

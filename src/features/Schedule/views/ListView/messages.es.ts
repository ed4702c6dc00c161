/**
 * Spanish texts by message id; prefix and keys must match messages.ts for them to be found.
 */
const id = "features.Schedule.views.ListView";

export default {
	[`${id}.completedLabel`]: "Completada",
	[`${id}.notCompletedLabel`]: "Sin completar",
	[`${id}.appointment`]: "Cita {position} de {total}, {status}",
	[`${id}.noAppointments`]: "0 citas",
	[`${id}.completedCount`]: "{completed} de {total} citas completadas",
};

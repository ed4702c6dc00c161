/**
 * English default texts, with the ids under which messages.es.ts holds the Spanish ones;
 * placeholder names must agree in both, since values are passed by name.
 */
const id = "features.Schedule.views.ListView";

export const messages = {
	completedLabel: { id: `${id}.completedLabel`, defaultMessage: "Completed" },
	notCompletedLabel: { id: `${id}.notCompletedLabel`, defaultMessage: "Not Completed" },
	appointment: {
		id: `${id}.appointment`,
		defaultMessage: "Appointment {position} of {total} {status}",
	},
	noAppointments: { id: `${id}.noAppointments`, defaultMessage: "0 appointments" },
	completedCount: {
		id: `${id}.completedCount`,
		defaultMessage: "{completed} out of {total} appointments completed",
	},
};

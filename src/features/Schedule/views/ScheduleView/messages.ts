/**
 * Defines the header's messages; their ids must match the keys of the translations.
 */
const id = "features.Schedule.views.ScheduleView";

export const messages = {
	today: { id: `${id}.today`, defaultMessage: "Select today's date" },
	filter: { id: `${id}.filter`, defaultMessage: "Filter" },
};

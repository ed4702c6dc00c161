const id = "features.Event.views.EventView" as const;

export const messages = {
	scheduleTitle: { id: `${id}.scheduleTitle`, defaultMessage: "Schedule" },
	summaryTitle: { id: `${id}.summaryTitle`, defaultMessage: "Summary" },
	repeatsTitle: { id: `${id}.repeatsTitle`, defaultMessage: "Repeats" },
	teamTitle: { id: `${id}.teamTitle`, defaultMessage: "Team" },
	teamDescription: { id: `${id}.teamDescription`, defaultMessage: "Everyone can view event" },
};

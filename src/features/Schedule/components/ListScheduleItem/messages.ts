const id = "features.Schedule.components.ListScheduleItem";

export const messages = {
	DefaultTitle: { id: `${id}.DefaultTitle`, defaultMessage: "Unknown Title" },
	AnytimeLabel: { id: `${id}.AnytimeLabel`, defaultMessage: "Anytime" },
	ItemTimeFallback: { id: `${id}.ItemTimeFallback`, defaultMessage: "Unknown time" },
	activeTimer: { id: `${id}.activeTimer`, defaultMessage: "Active timer duration" },
};

const id = "features.Schedule.components.ScheduleTimezoneBanner";

export const messages = {
	scheduleTimezoneBannerMessage: {
		id: `${id}.scheduleTimezoneBannerMessage`,
		defaultMessage: "Times shown are in your account's time zone ({timezone}).",
	},
	scheduleTimezoneBannerButton: {
		id: `${id}.scheduleTimezoneBannerButton`,
		defaultMessage: "Close",
	},
};

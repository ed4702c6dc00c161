/*
 * Values of the parameters `source` and `origin`, which tell from where a screen was opened. Analytics rely on these
 * texts.
 */

export const JobCreateSourceEnum = {
	DEFAULT: "Quick Create",
	HOME_TODAY: "Home Today",
	HOME_JOBS_LIST: "Home Jobs List",
	QUOTE: "Quote",
	REQUEST: "Request",
	SCHEDULE: "Schedule",
} as const;
export type JobCreateSourceEnum = (typeof JobCreateSourceEnum)[keyof typeof JobCreateSourceEnum];

export const TaskCreateOrigin = {
	TASK_SCHEDULE_VIEW: "Task Schedule View",
	TASK_QUICK_CREATE: "Task Quick Create",
} as const;
export type TaskCreateOrigin = (typeof TaskCreateOrigin)[keyof typeof TaskCreateOrigin];

export const VisitViewOrigin = {
	Schedule: "Schedule",
	TodaysAppointments: "TodaysAppointments",
	JobView: "JobView",
	NewVisit: "NewVisit",
} as const;
export type VisitViewOrigin = (typeof VisitViewOrigin)[keyof typeof VisitViewOrigin];

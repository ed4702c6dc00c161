/** How the visits of a job, or a task, repeat. */
export const RecurrenceOptions = {
	DoesNotRepeat: "DoesNotRepeat",
	Daily: "Daily",
	Weekly: "Weekly",
	BiWeekly: "BiWeekly",
	Monthly: "Monthly",
	/** Repeats without a schedule. */
	AsNeeded: "AsNeeded",
	/** A stored rule that matches none of the options, such as once a year. */
	Stored: "Stored",
} as const;
export type RecurrenceOptions = (typeof RecurrenceOptions)[keyof typeof RecurrenceOptions];

/** The units of a duration. */
export const DurationPeriod = {
	Days: "DAYS",
	Weeks: "WEEKS",
	Months: "MONTHS",
	Years: "YEARS",
} as const;
export type DurationPeriod = (typeof DurationPeriod)[keyof typeof DurationPeriod];

export const DEFAULT_RECURRENCE_OPTION: RecurrenceOptions = RecurrenceOptions.DoesNotRepeat;
export const DEFAULT_DURATION_VALUE = 6;
export const DEFAULT_DURATION_UNIT: DurationPeriod = DurationPeriod.Months;
export const MIN_DURATION_VALUE = 1;
export const MAX_DURATION_VALUE_YEARS = 10;

export const doVisitsRepeat = (option: RecurrenceOptions | null | undefined): boolean =>
	Boolean(option) && option !== RecurrenceOptions.DoesNotRepeat;

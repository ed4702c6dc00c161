import type { MessageDescriptor } from "react-intl";

const id = "components.RecurringScheduler" as const;
const duration = `${id}.ScheduleDuration` as const;

export const messages = {
	repeating: { id: `${id}.repeating`, defaultMessage: "Repeating" },
	repeatingA11yLabel: {
		id: `${id}.repeatingA11yLabel`,
		defaultMessage: "Repeating schedule selector",
	},
	doesNotRepeat: { id: `${id}.doesNotRepeatSelectOption`, defaultMessage: "Does not repeat" },
	daily: { id: `${id}.dailySelectOption`, defaultMessage: "Daily" },
	weekly: { id: `${id}.weeklySelectOption`, defaultMessage: "Every week on {day}" },
	biweekly: { id: `${id}.biweeklySelectOption`, defaultMessage: "Every 2 weeks on {day}" },
	monthly: { id: `${id}.monthlySelectOption`, defaultMessage: "Every month on the {day}" },
	asNeeded: {
		id: `${id}.asNeededSelectOption`,
		defaultMessage: "As needed - we won't prompt you",
	},
	duration: { id: `${duration}.duration`, defaultMessage: "Duration" },
	durationValueA11yLabel: {
		id: `${duration}.durationValueA11yLabel`,
		defaultMessage: "Duration",
	},
	durationUnit: { id: `${duration}.durationUnit`, defaultMessage: "Unit" },
	durationUnitSelectA11yLabel: {
		id: `${duration}.durationUnitSelectA11yLabel`,
		defaultMessage: "Duration unit",
	},
	days: { id: `${duration}.days`, defaultMessage: "{count, plural, one {day} other {days}}" },
	weeks: { id: `${duration}.weeks`, defaultMessage: "{count, plural, one {week} other {weeks}}" },
	months: {
		id: `${duration}.months`,
		defaultMessage: "{count, plural, one {month} other {months}}",
	},
	years: { id: `${duration}.years`, defaultMessage: "{count, plural, one {year} other {years}}" },
} satisfies Record<string, MessageDescriptor>;

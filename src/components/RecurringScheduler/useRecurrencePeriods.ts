/*
 * Builds the labelled repeat options for a job from its start date. The weekday name and the day
 * of the month are first formatted in the user's language, then inserted into the translated
 * labels. Each entry's `value` is the enum member to store, while its `label` is only for display.
 * A caller that passes its own set gets exactly that set back.
 */
import { format } from "date-fns/format";
import { useMemo } from "react";
import { useIntl } from "react-intl";
import { getLocale } from "@/hooks/useAccountFormats";
import { formatDay } from "@/utils/format";
import { messages } from "./messages";
import { RecurrenceOptions } from "./options";

/** Options by name, in the order in which they are shown. */
export type RecurrencePeriods = Partial<
	Record<RecurrenceOptions, { label: string; value: RecurrenceOptions }>
>;

/** The options for a job that starts on this day, or the caller's own. */
export function useRecurrencePeriods(
	startDate: Date,
	overrides?: RecurrencePeriods,
): RecurrencePeriods {
	const { formatMessage, locale: language } = useIntl();
	const locale = getLocale(language);
	const weekday = format(startDate, "EEEE", { locale });
	const dayOfMonth = formatDay(startDate, "do", locale);
	// Depends on the two formatted strings, not on `startDate`: a new Date object for the same day
	// doesn't by itself rebuild the options.
	return useMemo(() => {
		// Nothing is merged: an option that is missing from `overrides` isn't offered, and the
		// weekday and day above go unused.
		if (overrides) return overrides;
		const { DoesNotRepeat, Weekly, BiWeekly, Monthly, AsNeeded } = RecurrenceOptions;
		const onWeekday = { day: weekday };
		return {
			DoesNotRepeat: { label: formatMessage(messages.doesNotRepeat), value: DoesNotRepeat },
			Weekly: { label: formatMessage(messages.weekly, onWeekday), value: Weekly },
			BiWeekly: { label: formatMessage(messages.biweekly, onWeekday), value: BiWeekly },
			Monthly: { label: formatMessage(messages.monthly, { day: dayOfMonth }), value: Monthly },
			AsNeeded: { label: formatMessage(messages.asNeeded), value: AsNeeded },
		};
	}, [overrides, formatMessage, weekday, dayOfMonth]);
}

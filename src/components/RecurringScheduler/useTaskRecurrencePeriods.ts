/*
 * Builds the labelled repeat options for a task from its day. Unlike the options for a job, they
 * include a daily one and have none for "as needed". A rule that fits none of them can be shown
 * through an extra entry, whose label the caller supplies.
 */
import { format } from "date-fns/format";
import { useMemo } from "react";
import { useIntl } from "react-intl";
import { getLocale } from "@/hooks/useAccountFormats";
import { formatDay } from "@/utils/format";
import { messages } from "./messages";
import { RecurrenceOptions } from "./options";
import type { RecurrencePeriods } from "./useRecurrencePeriods";

/** The options for a task on this day. `stored` is the label for a rule that matches none of them. */
export function useTaskRecurrencePeriods(day: Date, storedRuleLabel?: string): RecurrencePeriods {
	const { formatMessage, locale: language } = useIntl();
	const locale = getLocale(language);
	const weekday = format(day, "EEEE", { locale });
	const dayOfMonth = formatDay(day, "do", locale);
	return useMemo(() => {
		const { DoesNotRepeat, Daily, Weekly, BiWeekly, Monthly, Stored } = RecurrenceOptions;
		// Only the biweekly label takes this form, e.g. "Mondays" for "Monday"; the weekly one
		// takes the plain name. Spanish names go in without an added "s".
		const weekdays = language === "es" ? weekday : `${weekday}s`;
		// The order of the keys is the order on the screen, so the stored rule comes last. Without
		// a label, or with an empty one, the spread adds no `Stored` key at all.
		return {
			DoesNotRepeat: { label: formatMessage(messages.doesNotRepeat), value: DoesNotRepeat },
			Daily: { label: formatMessage(messages.daily), value: Daily },
			Weekly: { label: formatMessage(messages.weekly, { day: weekday }), value: Weekly },
			BiWeekly: { label: formatMessage(messages.biweekly, { day: weekdays }), value: BiWeekly },
			Monthly: { label: formatMessage(messages.monthly, { day: dayOfMonth }), value: Monthly },
			...(storedRuleLabel && { Stored: { label: storedRuleLabel, value: Stored } }),
		};
	}, [formatMessage, language, weekday, dayOfMonth, storedRuleLabel]);
}

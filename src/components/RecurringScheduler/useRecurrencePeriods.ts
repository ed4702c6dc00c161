import { format } from "date-fns/format";
import { useMemo } from "react";
import { useIntl } from "react-intl";
import { getLocale } from "@/hooks/useAccountFormats";
import { messages } from "./messages";
import { RecurrenceOptions } from "./options";

/** Choices by name, shown in their order. */
export type RecurrencePeriods = Partial<
	Record<RecurrenceOptions, { label: string; value: RecurrenceOptions }>
>;

/** What a job offers from its first day on, or the caller's own choices. */
export function useRecurrencePeriods(
	startDate: Date,
	overrides?: RecurrencePeriods,
): RecurrencePeriods {
	const { formatMessage, locale: language } = useIntl();
	const locale = getLocale(language);
	const weekday = format(startDate, "EEEE", { locale });
	const dayOfMonth = format(startDate, "do", { locale });
	return useMemo(() => {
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

import { useMemo } from "react";
import {
	computeInvoicingRecurrence,
	computeRecurrence,
	type DurationPeriod,
	doVisitsRepeat,
	getLastDay,
	getSummaryFromRRule,
} from "@/components/RecurringScheduler";
import { getRecurrence, useWatchJob } from "./formState";

const LONGEST_YEARS = 10;

/** Parses a typed duration. Undefined if it is empty or longer than any job. */
function readDuration(start: Date | undefined, value: number | string, unit: DurationPeriod) {
	const number = Number(value);
	if (!start || value === "" || !Number.isInteger(number) || number < 1) return undefined;
	const lastDay = getLastDay(start, number, unit);
	return lastDay <= getLastDay(start, LONGEST_YEARS, "YEARS")
		? { number, unit, lastDay }
		: undefined;
}

export function useDerivedJobScheduleState() {
	const [scheduleLater, startDates, recurrenceOption, durationValue, durationUnit] = useWatchJob({
		name: ["scheduleLater", "startDates", "recurrenceOption", "durationValue", "durationUnit"],
	});
	const [start] = startDates;
	const duration = readDuration(start, durationValue, durationUnit);
	const recurrence = getRecurrence({ startDates, recurrenceOption });
	const rule = duration && computeRecurrence(start, recurrence, duration.number, duration.unit);
	return {
		visitsRepeat: doVisitsRepeat(recurrence),
		visitSummary: useMemo(() => getSummaryFromRRule(rule), [rule]),
		hasStartDate: startDates.length > 0,
		isSingleDate: startDates.length === 1,
		isScheduleLater: scheduleLater,
	};
}

/** Values for billing that are derived from the rest of the form. */
export function useDerivedJobCreateFormState() {
	const [scheduleLater, startDates, recurrenceOption, durationValue, durationUnit, invoicing] =
		useWatchJob({
			name: [
				"scheduleLater",
				"startDates",
				"recurrenceOption",
				"durationValue",
				"durationUnit",
				"invoicingRecurring",
			],
		});
	// A job that is scheduled later has a single visit for now, and is billed like that.
	const visitsRepeat =
		doVisitsRepeat(getRecurrence({ startDates, recurrenceOption })) && !scheduleLater;
	const [start] = startDates;
	const duration = visitsRepeat ? readDuration(start, durationValue, durationUnit) : undefined;
	const rule =
		duration && computeInvoicingRecurrence(start, duration.lastDay, invoicing.invoicingSchedule);
	return { visitsRepeat, invoiceSummary: useMemo(() => getSummaryFromRRule(rule), [rule]) };
}

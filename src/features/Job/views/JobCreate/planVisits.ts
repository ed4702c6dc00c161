import { TZDate } from "@date-fns/tz";
import { addDays } from "date-fns/addDays";
import { format } from "date-fns/format";
import { doVisitsRepeat, RecurrenceOptions } from "@/components/RecurringScheduler";
import type { NewVisit } from "@/hooks/useVisitCreate";
import { idsOf } from "@/utils/mergeListChanges";
import { formatDay } from "./formatDay";
import { getRecurrence, type JobCreateFormState } from "./formState";

/** Builds one visit for each selected day, at the form's times in the account's time zone. */
export function buildVisitsData(values: JobCreateFormState, timeZone: string) {
	const { startDates, time, assignedTeam, jobTitle, instructions } = values;
	const formatClockTime = (instant: Date) => format(new TZDate(+instant, timeZone), "HH:mm");
	const startTime = time.startTime && formatClockTime(time.startTime);
	// Without a start, the visit is at any time of the day.
	const endTime = startTime && time.endTime && formatClockTime(time.endTime);
	const endsOnNextDay = Boolean(startTime && endTime && endTime <= startTime);
	return startDates.map((startDate) => {
		const endDate = endsOnNextDay ? addDays(startDate, 1) : startDate;
		return {
			schedule: {
				startAt: { date: formatDay(startDate), time: startTime, timezone: timeZone },
				endAt: { date: formatDay(endDate), time: endTime, timezone: timeZone },
				teamMemberIdsToAssign: idsOf(assignedTeam),
			},
			title: jobTitle,
			instructions,
		};
	});
}

/** The visits to create for a new job. Undefined if the service plans them by a recurrence rule. */
export function planVisits(values: JobCreateFormState, timeZone: string): NewVisit[] | undefined {
	const undatedVisit: NewVisit = {
		title: values.jobTitle,
		instructions: values.instructions,
		schedule: { teamMemberIdsToAssign: idsOf(values.assignedTeam) },
	};
	if (values.scheduleLater) return [undatedVisit];
	const recurrence = getRecurrence(values);
	if (recurrence === RecurrenceOptions.AsNeeded) return [];
	if (doVisitsRepeat(recurrence)) return undefined;
	if (values.startDates.length) return buildVisitsData(values, timeZone);
	return [undatedVisit];
}

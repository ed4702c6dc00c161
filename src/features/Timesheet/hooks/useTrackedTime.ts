import { useAccountContext } from "@/providers/Account";
import { useSelectedDate } from "@/providers/SessionStore";
import { accountDay } from "@/utils/format";
import { correctedNow } from "@/utils/network";
import type { MappedTimesheetEntry } from "../utils/mapTimesheetEntries";

type TrackedEntry = Pick<MappedTimesheetEntry, "startAt" | "finalDuration" | "ticking">;

/** The seconds of an entry between two instants. A running one counts until now. */
function getSecondsBetween(
	{ startAt, finalDuration, ticking }: TrackedEntry,
	rangeStart: Date,
	rangeEnd: Date,
): number {
	const start = Date.parse(startAt);
	const end = ticking ? correctedNow().getTime() : start + finalDuration * 1000;
	const milliseconds = Math.min(end, +rangeEnd) - Math.max(start, +rangeStart);
	return Math.max(0, Math.trunc(milliseconds / 1000));
}

/**
 * The time worked on a day, by default the selected one, and the running entry. Time before and after the day's
 * midnights doesn't count. The total isn't updated by itself: re-render while an entry is running.
 */
export function useTrackedTime<Entry extends TrackedEntry>({
	timesheetEntries = [],
	date,
}: {
	timesheetEntries?: readonly Entry[];
	date?: Date;
}): { dayTotalSeconds: number; tickingTimer: Entry | undefined } {
	const [selectedDate] = useSelectedDate();
	const timezone = useAccountContext().account.timezone.name;
	const { startAt, endAt } = accountDay(timezone, date ?? selectedDate);
	const nextDayStart = new Date(+endAt + 1);
	return {
		dayTotalSeconds: timesheetEntries.reduce(
			(sum, entry) => sum + getSecondsBetween(entry, startAt, nextDayStart),
			0,
		),
		tickingTimer: timesheetEntries.find(({ ticking }) => ticking),
	};
}

import { useAccountContext } from "@/providers/Account";
import { useSelectedDate } from "@/providers/SessionStore";
import { accountDay } from "@/utils/format";
import { rightNow } from "@/utils/network";
import type { MappedTimesheetEntry } from "../utils/mapTimesheetEntries";

type Tracked = Pick<MappedTimesheetEntry, "startAt" | "finalDuration" | "ticking">;

/** The seconds of an entry that lie between two instants; one that runs counts until now. */
function secondsWithin({ startAt, finalDuration, ticking }: Tracked, from: Date, to: Date): number {
	const start = Date.parse(startAt);
	const end = ticking ? +rightNow() : start + finalDuration * 1000;
	return Math.max(0, Math.trunc((Math.min(end, +to) - Math.max(start, +from)) / 1000));
}

/**
 * How long somebody has worked on a day, at first the selected one, without what lies before and after its midnights, and
 * the entry that runs. The total is that of the moment: whoever shows it draws it anew while one runs.
 */
export function useTrackedTime<Entry extends Tracked>({
	timesheetEntries = [],
	date,
}: {
	timesheetEntries?: readonly Entry[];
	date?: Date;
}): { dayTotalSeconds: number; tickingTimer: Entry | undefined } {
	const [selectedDate] = useSelectedDate();
	const { startAt, endAt } = accountDay(
		useAccountContext().account.timezone.name,
		date ?? selectedDate,
	);
	const nextDay = new Date(+endAt + 1);
	return {
		dayTotalSeconds: timesheetEntries.reduce(
			(sum, entry) => sum + secondsWithin(entry, startAt, nextDay),
			0,
		),
		tickingTimer: timesheetEntries.find(({ ticking }) => ticking),
	};
}

import { addSeconds } from "date-fns";
import type { TimeSheetEntriesQuery } from "@/graphql/documents/timeSheets.generated";
import { accountDay, toPresentableDate } from "@/utils/format";
import { correctedNow } from "@/utils/network";

export type TimesheetEntry = TimeSheetEntriesQuery["timeSheetEntries"]["nodes"][number];

/** An entry for the screens, with times in the account's time zone. */
export interface MappedTimesheetEntry extends TimesheetEntry {
	/** In whole seconds. For a running entry, until now. */
	duration: number;
	/** The start in the account's time zone, as a date that shows it in the phone's time zone. */
	zonedStartAt: Date;
	zonedEndAt: Date;
	/** Whether there is a break between this entry's end and the start of the later entry before it in the list. */
	startsWithBreak: boolean;
	startedBeforeDateInView: boolean;
	continuesBeyondDateInView: boolean;
	spansEntireDateInView: boolean;
	note: string;
	title?: string;
	visitId?: string;
}

interface Options {
	dateInView: Date;
	/** The account's time zone. */
	timezone: string;
	timesheetEntries: readonly TimesheetEntry[] | undefined;
}

export function mapTimesheetEntries({
	dateInView,
	timezone,
	timesheetEntries = [],
}: Options): MappedTimesheetEntry[] {
	const { startAt: dayStart, endAt: dayEnd } = accountDay(timezone, dateInView);

	return timesheetEntries.map((entry, index) => {
		const startDate = new Date(entry.startAt);
		const duration = entry.ticking
			? Math.trunc((correctedNow().getTime() - +startDate) / 1000)
			: entry.finalDuration;
		const endDate = addSeconds(startDate, duration);
		const laterEntry = timesheetEntries[index - 1];
		const zonedStartAt = toPresentableDate(timezone)(startDate);
		const startedBeforeDateInView = startDate < dayStart;
		const continuesBeyondDateInView = endDate > dayEnd;
		return {
			...entry,
			duration,
			zonedStartAt,
			zonedEndAt: addSeconds(zonedStartAt, duration),
			// Durations are rounded down, and a corrected entry starts up to a second later.
			startsWithBreak:
				laterEntry !== undefined && new Date(laterEntry.startAt) >= addSeconds(endDate, 2),
			startedBeforeDateInView,
			continuesBeyondDateInView,
			spansEntireDateInView: startedBeforeDateInView && continuesBeyondDateInView,
			note: entry.note ?? "",
			title: getEntryTitle(entry),
			visitId: entry.visit?.id,
		};
	});
}

function getEntryTitle({ visit, job }: TimesheetEntry): string | undefined {
	const clientName = (visit?.client ?? job?.client)?.name;
	const workTitle = job?.title ?? visit?.title;
	if (!clientName) return undefined;
	// A visit without its own title is already named after its client.
	if (workTitle?.startsWith(clientName)) return workTitle;
	return [clientName, workTitle].filter(Boolean).join(" - ").trim();
}

import { secondsBetween } from "@/graphql/cache";
import type { ClockOutMutation } from "@/graphql/documents/timeSheets.generated";
import { optimisticEntry } from "@/graphql/submit";
import { correctedNow } from "@/utils/network";
import type { TimesheetEntry } from "./mapTimesheetEntries";

interface RunningEntry
	extends Pick<TimesheetEntry, "id" | "startAt" | "visitDurationTotal" | "visit"> {
	job?: { id: string } | null;
}

const toReference = (__typename: string, record: { id: string } | null | undefined) =>
	record ? { __typename, id: record.id } : null;

/** Without a known running entry, as after an offline restart, the response contains one that starts and ends now. */
export function createOptimisticClockOutResponse(
	userId: string | undefined,
	clockOutDate = correctedNow(),
	runningEntry?: RunningEntry,
): ClockOutMutation {
	const endAt = clockOutDate.toISOString();
	const startAt = runningEntry?.startAt ?? endAt;
	const finalDuration = secondsBetween(startAt, endAt);
	const timeSheetEntry = optimisticEntry(userId ?? "temp-user-optimistic", {
		...(runningEntry && { id: runningEntry.id }),
		startAt,
		finalDuration,
		ticking: false,
		note: "",
		// A clock-out during a visit adds the time to the visit's total.
		visitDurationTotal: runningEntry?.visit ? runningEntry.visitDurationTotal + finalDuration : 0,
		visit: toReference("Visit", runningEntry?.visit),
		job: toReference("Job", runningEntry?.job),
	});
	const payload = { __typename: "TimeSheetEntryPayload", userErrors: [], timeSheetEntry };
	return { timeSheetClockOut: payload };
}

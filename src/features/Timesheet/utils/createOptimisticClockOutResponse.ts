import { secondsBetween } from "@/graphql/cache";
import type { ClockOutMutation } from "@/graphql/documents/timeSheets.generated";
import { optimisticEntry } from "@/graphql/submit";
import { correctedNow } from "@/utils/network";
import type { TimesheetEntry } from "./mapTimesheetEntries";

interface Running extends Pick<TimesheetEntry, "id" | "startAt" | "visitDurationTotal" | "visit"> {
	job?: { id: string } | null;
}

/** Without a known running entry, as after an offline restart, the response contains one that starts and ends now. */
export function createOptimisticClockOutResponse(
	userId: string | undefined,
	clockOutDate = correctedNow(),
	running?: Running,
): ClockOutMutation {
	const endAt = clockOutDate.toISOString();
	const startAt = running?.startAt ?? endAt;
	const finalDuration = secondsBetween(startAt, endAt);
	const ofType = <T extends { id: string }>(__typename: string, record: T | null | undefined) =>
		record ? { __typename, id: record.id } : null;
	const timeSheetEntry = optimisticEntry(userId ?? "temp-user-optimistic", {
		...(running && { id: running.id }),
		startAt,
		finalDuration,
		ticking: false,
		note: "",
		// A clock-out during a visit adds the time to the visit's total.
		visitDurationTotal: running?.visit ? running.visitDurationTotal + finalDuration : 0,
		visit: ofType("Visit", running?.visit),
		job: ofType("Job", running?.job),
	});
	return {
		timeSheetClockOut: { __typename: "TimeSheetEntryPayload", userErrors: [], timeSheetEntry },
	} as unknown as ClockOutMutation;
}

import { secondsBetween } from "@/graphql/cache";
import type { ClockOutMutation } from "@/graphql/documents/timeSheets.generated";
import { guessedEntry } from "@/graphql/submit";
import { rightNow } from "@/utils/network";
import type { TimesheetEntry } from "./mapTimesheetEntries";

interface Running extends Pick<TimesheetEntry, "id" | "startAt" | "visitDurationTotal" | "visit"> {
	job?: { id: string } | null;
}

/**
 * What the service will probably answer. Without a running entry that the phone knows, one begins and
 * ends now: after a restart the day is unknown while the phone is offline.
 */
export function createOptimisticClockOutResponse(
	userId: string | undefined,
	clockOutDate = rightNow(),
	running?: Running,
): ClockOutMutation {
	const endAt = clockOutDate.toISOString();
	const startAt = running?.startAt ?? endAt;
	const finalDuration = secondsBetween(startAt, endAt);
	const ofType = <T extends { id: string }>(__typename: string, record: T | null | undefined) =>
		record ? { __typename, id: record.id } : null;
	const timeSheetEntry = guessedEntry(userId ?? "temp-user-optimistic", {
		...(running && { id: running.id }),
		startAt,
		finalDuration,
		ticking: false,
		note: "",
		// Whoever clocks out during a visit has worked there until now.
		visitDurationTotal: running?.visit ? running.visitDurationTotal + finalDuration : 0,
		visit: ofType("Visit", running?.visit),
		job: ofType("Job", running?.job),
	});
	return {
		timeSheetClockOut: { __typename: "TimeSheetEntryPayload", userErrors: [], timeSheetEntry },
	} as unknown as ClockOutMutation;
}

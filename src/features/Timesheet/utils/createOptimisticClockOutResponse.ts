import type { ClockOutMutation } from "@/graphql/documents/timeSheets.generated";
import { TEMP_TIMESHEET_PREFIX } from "@/graphql/offline";
import { randomUUID } from "@/platform/uuid";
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
	const startAt = running?.startAt ?? clockOutDate.toISOString();
	const finalDuration = Math.max(0, Math.trunc((+clockOutDate - Date.parse(startAt)) / 1000));
	const ofType = <T extends { id: string }>(__typename: string, record: T | null | undefined) =>
		record ? { __typename, id: record.id } : null;
	const timeSheetEntry = {
		__typename: "TimeSheetEntry",
		id: running?.id ?? `${TEMP_TIMESHEET_PREFIX}${randomUUID()}`,
		startAt,
		approved: false,
		finalDuration,
		ticking: false,
		note: "",
		// Whoever clocks out during a visit has worked there until now.
		visitDurationTotal: running?.visit ? running.visitDurationTotal + finalDuration : 0,
		visit: ofType("Visit", running?.visit),
		job: ofType("Job", running?.job),
		user: { __typename: "User", id: userId ?? "temp-user-optimistic" },
	};
	return {
		timeSheetClockOut: { __typename: "TimeSheetEntryPayload", userErrors: [], timeSheetEntry },
	} as ClockOutMutation;
}

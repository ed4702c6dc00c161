import { mutationResult } from "../links/payloads";
import type { CheckResult } from "./checkWrite";
import { endOf } from "./mergeTaps";
import type { TimerWrite } from "./timerTaps";
import type { TimesheetComparison, TrackedEntry } from "./timesheetComparison";

/** The field of each type's mutation. */
const MUTATION_FIELDS = {
	ClockIn: "timeSheetClockIn",
	ClockOut: "timeSheetClockOut",
	StartVisit: "visitStartTimer",
	StopVisit: "visitStopTimer",
} satisfies Record<TimerWrite["context"]["objectType"], string>;

/** The write has arrived. Builds its result from the queried entries that it started and stopped. */
export function arrivedResult({ entries, write: { context } }: TimesheetComparison): CheckResult {
	const tappedAt = Date.parse(context.tempObjectCreatedAt);
	const isAtTap = (time: number) => Math.abs(time - tappedAt) <= 1000;
	const withJob = (entry?: TrackedEntry) => (entry ? { ...entry, job: entry.job ?? null } : null);
	const startedTimer = withJob(entries.find(({ startAt }) => isAtTap(Date.parse(startAt))));
	// Leaving a place may stop several visits at the same moment, of which only one was running.
	const isOfSameVisit = ({ visit }: TrackedEntry) =>
		context.objectType !== "StopVisit" || visit?.id === context.visitId;
	const stoppedTimer = withJob(
		entries.find((entry) => !entry.ticking && isAtTap(endOf(entry)) && isOfSameVisit(entry)),
	);
	const timeSheetEntry = context.objectType === "ClockIn" ? startedTimer : stoppedTimer;
	const payload = { startedTimer, stoppedTimer, timeSheetEntry };
	return { result: mutationResult(MUTATION_FIELDS[context.objectType], payload) };
}

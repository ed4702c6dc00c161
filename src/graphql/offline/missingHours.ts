import type { ApolloLink } from "@apollo/client";
import { print } from "@apollo/client/utilities";
import { ADD_HOURS } from "./addHours";
import type { Clock, Hours, OfflineContext, VisitTimer } from "./objectTypes";
import type { WriteContext } from "./operationContext";
import { doubtOf, refusalOf } from "./refusalOf";
import { keepWrite, type StoredWrite, storedWrites } from "./storedWrites";
import type { TimeBefore } from "./timerLookUp";

interface Entry {
	startAt: string;
	visit: { id: string } | null;
}
interface Timers {
	timeSheetEntry?: Entry | null;
	startedTimer?: Entry | null;
	stoppedTimer?: Entry | null;
}

const timersOf = (data: unknown): Timers => Object.values(data ?? {})[0] ?? {};

const isTimer = (context: OfflineContext): context is Clock | VisitTimer =>
	/^(ClockIn|ClockOut|StartVisit|StopVisit)$/.test(context.objectType);

/** The clocks and timers that the service still lacks, in the order of the taps. */
const waitingTaps = () =>
	storedWrites().filter(([, { context, refusal }]) => !refusal && isTimer(context));

/** An entry that begins now would make the service refuse them all. */
export const isTapWaiting = (): boolean => waitingTaps().length > 0;

const waitingHours = () =>
	storedWrites().flatMap(([key, write]) =>
		write.context.objectType === "AddHours" ? [{ key, write, hours: write.context }] : [],
	);

/** A new tap ends what would run on. */
export function endHours(tap: OfflineContext): void {
	if (!isTimer(tap)) return;
	for (const { key, write, hours } of waitingHours())
		if (!hours.until)
			keepWrite(key, { ...write, context: { ...hours, until: tap.tempObjectCreatedAt } });
}

/**
 * What the phone has shown for a clock that did nothing at the service, as writes that add it: another device had gone
 * on by then, the office had stopped it, or its visit is gone. Nothing for a write that has had its effect.
 *
 * A start that `hasLeft` earlier may have arrived, and the office have put it right; and whoever stops a clock that had
 * been stopped may have gone home. Then the writer is asked.
 */
export function missingHours(
	key: string,
	write: StoredWrite,
	answer: ApolloLink.Result,
	{ before, hasLeft }: WriteContext,
): StoredWrite[] | undefined {
	const { context, operation, optimisticResponse } = write;
	const refusal = refusalOf(answer);
	// Its visit has been deleted: it was worked all the same.
	if (context.objectType === "AddHours" && context.visitId && refusal && !doubtOf(refusal))
		return [{ ...write, sending: undefined, context: { ...context, visitId: undefined } }];
	if (!isTimer(context)) return;
	const { objectType, tempObjectCreatedAt: at, timezone, canManageTimers, canViewJobs } = context;
	const isStop = objectType === "ClockOut" || objectType === "StopVisit";
	const told = timersOf(answer.data);
	if (told.timeSheetEntry ?? (isStop ? told.stoppedTimer : told.startedTimer)) return;
	// It runs on, and there is another reason.
	const { runningSince } = (before ?? {}) as TimeBefore;
	if (isStop && refusal && runningSince && runningSince <= at) return;

	const { visitId = undefined, visit = undefined } = "visitId" in context ? context : {};
	const missing = (from: string, hours: Partial<Hours>): StoredWrite => ({
		...write,
		sending: undefined,
		optimisticResponse: undefined,
		operation: { query: print(ADD_HOURS), variables: {}, operationName: "AddHours" },
		context: {
			...{ objectType: "AddHours", timezone, canManageTimers, canViewJobs, ...hours },
			tempObjectCreatedAt: from,
			visit: hours.visitId === visitId ? visit : undefined,
		},
	});
	const shown = timersOf(optimisticResponse);
	const ended = shown.stoppedTimer ?? (isStop ? shown.timeSheetEntry : undefined);
	// The start that was refused before has brought them.
	const isCounted = waitingHours().some(({ hours }) => hours.until === at);
	const taps = waitingTaps();
	const next = taps[taps.findIndex(([other]) => other === key) + 1]?.[1].context;

	const writes: StoredWrite[] = [];
	if (ended && ended.startAt < at && !isCounted)
		writes.push(missing(ended.startAt, { until: at, visitId: ended.visit?.id }));
	if (!isStop || operation.variables.clockedIn)
		writes.push(
			missing(at, {
				until: next?.tempObjectCreatedAt,
				visitId: isStop ? undefined : visitId,
				isWanted: !hasLeft,
			}),
		);
	return writes.length || isCounted ? writes : undefined;
}

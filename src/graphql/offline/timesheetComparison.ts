import type { ApolloLink } from "@apollo/client";
import type { Span, Tap } from "./mergeTaps";
import type { TrackedDayQuery } from "./timerCheck.generated";
import type { TimerWrite } from "./timerTaps";

export type TrackedEntry = TrackedDayQuery["timeSheetEntries"]["nodes"][number];

/** A timer write, what the service has, and what it should have. */
export interface TimesheetComparison {
	write: TimerWrite;
	/** This attempt's results, none of which has completed the write. */
	earlierResults: readonly ApolloLink.Result[];
	/** The service's entries. */
	entries: readonly TrackedEntry[];
	/** The taps of all waiting timer writes. */
	taps: readonly Tap[];
	/** This write's tap. */
	ownTap: Tap;
	/** The entries merged with the taps. */
	spans: readonly Span[];
	/** What time on a visit counts as. */
	activityOn(visitId?: string): string;
	hasDeletedVisits: boolean;
}

/** Whether the write is the original tap, and not a question about missing hours. */
export const isOriginalTap = ({ context, operation }: TimerWrite): boolean =>
	!context.until && Object.values(operation.variables).includes(context.tempObjectCreatedAt);

export const findNewSpan = (spans: readonly Span[], startAt: number) =>
	spans.find(({ start, entry }) => !entry && start === startAt);

/** The clocks of the service and the phone may differ by seconds. */
export const CLOCK_TOLERANCE_MS = 60_000;

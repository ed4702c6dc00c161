import { useApolloClient } from "@apollo/client/react";
import {
	findRunningEntry,
	updateCacheAfterClockIn,
	updateCacheAfterClockOut,
} from "@/graphql/cache";
import {
	CLOCKING_IN_MUTATION,
	CLOCKING_OUT_MUTATION,
	TIMESHEET_ENTRIES_QUERY,
} from "@/graphql/documents";
import {
	CLOCK_IN_OBJECT_TYPE,
	CLOCK_OUT_OBJECT_TYPE,
	useRetryableMutation,
} from "@/graphql/offline";
import { optimisticEntry, timerEndOf } from "@/graphql/submit";
import type { Coordinates } from "@/platform/location";
import { useAccountContext } from "@/providers/Account";
import { useIsClockedIn } from "@/providers/SessionStore";
import { useEncodedUserId } from "@/providers/User";
import { getDayKey } from "@/utils/format";
import { correctedNow, isDeviceOnline } from "@/utils/network";
import { createOptimisticClockOutResponse } from "../utils/createOptimisticClockOutResponse";
import type { TimesheetEntry } from "../utils/mapTimesheetEntries";
import { useTimerWrite } from "./useTimerWrite";

interface ClockIn {
	clockInDate: Date;
	/** The phone's position, which may still be determined. */
	coordinates?: Promise<Coordinates>;
}
interface ClockOut {
	clockOutDate: Date;
	coordinates?: Promise<Coordinates>;
	/** The entry that ends, if the caller knows it. */
	timesheetEntry?: TimesheetEntry;
}

/** Clocks the user in and out, for all buttons. It works offline, and doesn't wait for the service. */
export function useClocking() {
	const [isClockedIn, setIsClockedIn] = useIsClockedIn();
	const client = useApolloClient();
	const { cache } = client;
	const timezone = useAccountContext().account.timezone.name;
	const userId = useEncodedUserId();
	const { getWriteContext, recordTimerChange } = useTimerWrite();
	const [sendClockIn] = useRetryableMutation(CLOCKING_IN_MUTATION);
	const [sendClockOut] = useRetryableMutation(CLOCKING_OUT_MUTATION);

	function handleClockIn({ clockInDate, coordinates }: ClockIn) {
		const startAt = clockInDate.toISOString();
		setIsClockedIn(true, startAt);
		const runningEntry = findRunningEntry({ cache, timezone }, startAt);
		// An earlier day's timer was forgotten, and ends now.
		const isTodaysVisitRunning =
			runningEntry?.visit &&
			getDayKey(timezone, runningEntry.startAt) === getDayKey(timezone, startAt);
		// While a visit's timer runs, time outside visits only starts when that stops. So nothing is sent, but the
		// entries are refetched, in case the office has stopped the timer.
		if (isTodaysVisitRunning) {
			if (isDeviceOnline()) client.refetchQueries({ include: [TIMESHEET_ENTRIES_QUERY] });
			return;
		}
		const optimisticPayload = {
			__typename: "TimeSheetEntryPayload",
			userErrors: [],
			timeSheetEntry: optimisticEntry(userId, { startAt, note: "" }),
		};
		const resultPromise = sendClockIn({
			variables: { startAt, userId },
			context: getWriteContext(CLOCK_IN_OBJECT_TYPE, clockInDate),
			errorPolicy: "all",
			optimisticResponse: { timeSheetClockIn: optimisticPayload },
			update: (mutationCache, mutationData) =>
				updateCacheAfterClockIn({ cache: mutationCache, timezone, mutationData }),
		});
		const startedTimerPromise = resultPromise.then(({ data }) => ({
			startedTimer: data?.timeSheetClockIn?.timeSheetEntry,
		}));
		void recordTimerChange(startedTimerPromise, clockInDate, coordinates);
	}

	function handleClockOut({ clockOutDate: pressedAt, coordinates, timesheetEntry }: ClockOut) {
		const runningEntry =
			timesheetEntry ?? findRunningEntry({ cache, timezone }, pressedAt.toISOString()) ?? undefined;
		const clockOutDate = timerEndOf(runningEntry, pressedAt);
		const stopAt = clockOutDate.toISOString();
		setIsClockedIn(false, stopAt);
		const resultPromise = sendClockOut({
			variables: { stopAt, userId },
			context: getWriteContext(CLOCK_OUT_OBJECT_TYPE, clockOutDate),
			errorPolicy: "all",
			optimisticResponse: createOptimisticClockOutResponse(userId, clockOutDate, runningEntry),
			update(mutationCache, { data }) {
				const stoppedTimer = data?.timeSheetClockOut?.timeSheetEntry;
				if (stoppedTimer)
					updateCacheAfterClockOut({ cache: mutationCache, timezone, stoppedTimer });
			},
		});
		const stoppedTimerPromise = resultPromise.then(({ data }) => ({
			stoppedTimer: data?.timeSheetClockOut?.timeSheetEntry,
		}));
		void recordTimerChange(stoppedTimerPromise, pressedAt, coordinates);
	}

	return {
		isClockedIn,
		handleClockIn,
		handleClockOut,
		clockIn: () => handleClockIn({ clockInDate: correctedNow() }),
		clockOut: () => handleClockOut({ clockOutDate: correctedNow() }),
	};
}

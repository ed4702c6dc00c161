import { useEffect, useState } from "react";
import {
	isAtWork,
	useClocking,
	useConfirmClockOut,
	useTimesheetEntries,
} from "@/features/Timesheet";
import { usePrimaryTabsNavigation } from "@/hooks/usePrimaryTabsNavigation";
import { correctedNow } from "@/utils/network";
import { startProfilingFlow } from "@/utils/profiling";
import { useLatest } from "@/utils/useLatest";
import { withTimeout } from "@/utils/withTimeout";
import { trackShortcut } from "./trackShortcut";

const CLOCK_IN = "Clock In";
const CLOCK_OUT = "Clock Out";

/** How long a press waits for the service; after that the cached state counts. */
const REFETCH_TIMEOUT_MS = 5000;

interface ShortcutPress {
	title: string;
	pressedAt: Date;
	/** Whether the service was asked for the current state. */
	isStateFetched: boolean;
	/** Whether the press has opened the timesheet; the user may have moved on since. */
	hasOpenedTimesheet: boolean;
}

/** Clocks in or out as the pressed label says, if it still applies; otherwise it opens the timesheet. */
export function useClockInOutShortcut() {
	const clocking = useClocking();
	const timesheet = useTimesheetEntries({ currentUserOnly: true, fetchPolicy: "cache-first" });
	const runningEntry = timesheet.timesheetEntries.find(({ ticking }) => ticking);
	const isAtWorkNow = timesheet.isCached
		? isAtWork(runningEntry, clocking.isClockedIn)
		: clocking.isClockedIn;
	const confirmClockOut = useConfirmClockOut();
	const { navigateToTimesheet } = usePrimaryTabsNavigation();
	const [shortcutPress, setShortcutPress] = useState<ShortcutPress>();

	const latestHandlePressRef = useLatest((press: ShortcutPress) => {
		const openTimesheet = () => {
			if (!press.hasOpenedTimesheet) navigateToTimesheet();
		};
		const clockInOrOut = () => {
			trackShortcut(press.title);
			openTimesheet();
			if (press.title === CLOCK_OUT) clocking.handleClockOut({ clockOutDate: correctedNow() });
			else clocking.handleClockIn({ clockInDate: press.pressedAt });
		};
		const isClockOut = press.title === CLOCK_OUT;
		if (isClockOut !== isAtWorkNow) {
			openTimesheet();
			return;
		}
		if (isClockOut && runningEntry?.visit) {
			confirmClockOut(clockInOrOut);
			return;
		}
		startProfilingFlow("PRESS_CLOCK_IN_OUT");
		clockInOrOut();
	});
	useEffect(() => {
		if (!shortcutPress?.isStateFetched) return;
		setShortcutPress(undefined);
		latestHandlePressRef.current(shortcutPress);
	}, [shortcutPress]);

	function press(title: string) {
		// If a visit's timer would stop, the user is asked before the timesheet opens.
		const needsConfirmation = title === CLOCK_OUT && Boolean(runningEntry?.visit);
		if (!needsConfirmation) navigateToTimesheet();
		const newPress: ShortcutPress = {
			title,
			pressedAt: correctedNow(),
			isStateFetched: false,
			hasOpenedTimesheet: !needsConfirmation,
		};
		setShortcutPress(newPress);
		const handleFetchedState = () =>
			setShortcutPress((latestPress) =>
				latestPress === newPress ? { ...newPress, isStateFetched: true } : latestPress,
			);
		// The office may have changed the timer since the last fetch.
		withTimeout(timesheet.refetch(), REFETCH_TIMEOUT_MS).then(
			handleFetchedState,
			handleFetchedState,
		);
	}

	const shortcut = isAtWorkNow
		? ({ title: CLOCK_OUT, iconName: "app_shortcut_clock_out" } as const)
		: ({ title: CLOCK_IN, iconName: "app_shortcut_clock_in" } as const);
	return { ...shortcut, press };
}

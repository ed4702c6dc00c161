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
	at: Date;
	/** Whether the service was asked for the current state. */
	isCurrent: boolean;
	/** Whether the press has opened the timesheet; the user may have moved on since. */
	hasOpened: boolean;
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

	const latestHandlePressRef = useLatest(({ title, at, hasOpened }: ShortcutPress) => {
		const openTimesheet = () => void (hasOpened || navigateToTimesheet());
		const clockInOrOut = () => {
			trackShortcut(title);
			openTimesheet();
			if (title === CLOCK_OUT) clocking.handleClockOut({ clockOutDate: correctedNow() });
			else clocking.handleClockIn({ clockInDate: at });
		};
		if (isAtWorkNow !== (title === CLOCK_OUT)) return openTimesheet();
		if (isAtWorkNow && runningEntry?.visit) return confirmClockOut(clockInOrOut);
		startProfilingFlow("PRESS_CLOCK_IN_OUT");
		clockInOrOut();
	});
	useEffect(() => {
		if (!shortcutPress?.isCurrent) return;
		setShortcutPress(undefined);
		latestHandlePressRef.current(shortcutPress);
	}, [shortcutPress]);

	function press(title: string) {
		// Clocking out while a visit's timer runs, a question comes first.
		const hasOpened = !(title === CLOCK_OUT && runningEntry?.visit);
		if (hasOpened) navigateToTimesheet();
		const newPress = { title, at: correctedNow(), isCurrent: false, hasOpened };
		setShortcutPress(newPress);
		const confirmFetched = () =>
			setShortcutPress((latest) =>
				latest === newPress ? { ...newPress, isCurrent: true } : latest,
			);
		// The office may have changed the timer since the last fetch.
		withTimeout(timesheet.refetch(), REFETCH_TIMEOUT_MS).then(confirmFetched, confirmFetched);
	}

	const shortcut = isAtWorkNow
		? ({ title: CLOCK_OUT, iconName: "app_shortcut_clock_out" } as const)
		: ({ title: CLOCK_IN, iconName: "app_shortcut_clock_in" } as const);
	return { ...shortcut, press };
}

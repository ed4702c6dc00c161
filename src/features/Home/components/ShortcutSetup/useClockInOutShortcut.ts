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
import { recordShortcut } from "./recordShortcut";

const CLOCK_IN = "Clock In";
const CLOCK_OUT = "Clock Out";

/** How long a press waits for the service; after that the cached state counts. */
const PATIENCE = 5000;

interface Pressed {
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
	const day = useTimesheetEntries({ currentUserOnly: true, fetchPolicy: "cache-first" });
	const running = day.timesheetEntries.find(({ ticking }) => ticking);
	const isOn = day.isKnown ? isAtWork(running, clocking.isClockedIn) : clocking.isClockedIn;
	const confirmClockOut = useConfirmClockOut();
	const { navigateToTimesheet } = usePrimaryTabsNavigation();
	const [pressed, setPressed] = useState<Pressed>();

	const perform = useLatest(({ title, at, hasOpened }: Pressed) => {
		const openTimesheet = () => void (hasOpened || navigateToTimesheet());
		const clock = () => {
			recordShortcut(title);
			openTimesheet();
			if (title === CLOCK_OUT) clocking.handleClockOut({ clockOutDate: correctedNow() });
			else clocking.handleClockIn({ clockInDate: at });
		};
		if (isOn !== (title === CLOCK_OUT)) return openTimesheet();
		if (isOn && running?.visit) return confirmClockOut(clock);
		startProfilingFlow("PRESS_CLOCK_IN_OUT");
		clock();
	});
	useEffect(() => {
		if (!pressed?.isCurrent) return;
		setPressed(undefined);
		perform.current(pressed);
	}, [pressed]);

	function press(title: string) {
		// Clocking out while a visit's timer runs, a question comes first.
		const hasOpened = !(title === CLOCK_OUT && running?.visit);
		if (hasOpened) navigateToTimesheet();
		const now = { title, at: correctedNow(), isCurrent: false, hasOpened };
		setPressed(now);
		const go = () =>
			setPressed((latest) => (latest === now ? { ...now, isCurrent: true } : latest));
		// The office may have changed the timer since the last fetch.
		withTimeout(day.refetch(), PATIENCE).then(go, go);
	}

	const look = isOn
		? ({ title: CLOCK_OUT, iconName: "app_shortcut_clock_out" } as const)
		: ({ title: CLOCK_IN, iconName: "app_shortcut_clock_in" } as const);
	return { ...look, press };
}

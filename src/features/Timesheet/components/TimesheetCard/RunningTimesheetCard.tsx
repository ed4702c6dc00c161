import { useCallback } from "react";
import { useRunningSeconds } from "@/components/RunningClock";
import { haptics } from "@/platform/haptics";
import { timerDurationFormat } from "@/utils/format";
import { correctedNow } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { useStopVisitTimer } from "../../hooks/useStopVisitTimer";
import type { MappedTimesheetEntry } from "../../utils/mapTimesheetEntries";
import { TimesheetCard, type TimesheetCardContent } from "./TimesheetCard";
import { TimeSheetStatus } from "./types";

interface Props extends TimesheetCardContent {
	item: MappedTimesheetEntry;
	handleClockOut: (clockOut: { clockOutDate: Date }) => void;
}

/** The card of the running entry. It counts up, and its button stops the visit's timer or clocks the user out. */
export function RunningTimesheetCard({ item, handleClockOut, ...content }: Props) {
	// Re-renders every second, but the text changes only once a minute.
	const elapsedMinutes = Math.floor(useRunningSeconds(item.startAt) / 60);
	const { stopTimer } = useStopVisitTimer();
	const latestStopEntryRef = useLatest(() => {
		const stoppedAt = correctedNow();
		haptics.success();
		if (item.visitId)
			stopTimer({ visitId: item.visitId, stopAt: stoppedAt, currentTimeSheetEntry: item });
		else handleClockOut({ clockOutDate: stoppedAt });
	});
	const handlePress = useCallback(() => latestStopEntryRef.current(), []);
	return (
		<TimesheetCard
			{...content}
			timeLabel={timerDurationFormat(elapsedMinutes)}
			ticking
			editState={TimeSheetStatus.RUNNING}
			onPress={handlePress}
		/>
	);
}

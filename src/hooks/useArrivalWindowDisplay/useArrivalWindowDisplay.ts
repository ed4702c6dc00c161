import { addMinutes, subMinutes } from "date-fns";
import { useMemo } from "react";
import { useFormattedTime } from "@/hooks/useAccountFormats";

interface ArrivalWindow {
	/** The window is centred on the start instead of beginning there. */
	arrivalWindowCentered?: boolean | null;
	/** In minutes. */
	duration: number;
	jobStartTime: Date | string;
}

/** When a client may expect the crew: "9:00 AM – 10:00 AM", or a single time without a window. */
export function useArrivalWindowDisplay({
	arrivalWindowCentered,
	duration,
	jobStartTime,
}: ArrivalWindow): string {
	const formatTime = useFormattedTime();
	const start = +new Date(jobStartTime);
	return useMemo(() => {
		const minutesBeforeStart = arrivalWindowCentered ? Math.floor(duration / 2) : 0;
		const windowStart = subMinutes(start, minutesBeforeStart);
		const windowEnd = addMinutes(windowStart, duration);
		// Keeps the digits and "AM" on one line.
		const format = (time: Date) => formatTime(time).replace(" ", "\u00a0");
		const startText = format(windowStart);
		const endText = format(windowEnd);
		return startText === endText ? startText : `${startText} – ${endText}`;
	}, [start, duration, arrivalWindowCentered, formatTime]);
}

import { subMinutes } from "date-fns";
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
		const lead = arrivalWindowCentered ? Math.floor(duration / 2) : 0;
		const from = subMinutes(start, lead);
		const [first, last] = [from, subMinutes(from, -duration)].map((time) =>
			// Keeps the digits and "AM" on one line.
			formatTime(time).replace(" ", "\u00a0"),
		);
		return first === last ? `${first}` : `${first} – ${last}`;
	}, [start, duration, arrivalWindowCentered, formatTime]);
}

import { subMinutes } from "date-fns";
import { useMemo } from "react";
import { useFormattedTime } from "@/hooks/useAccountFormats";

interface ArrivalWindow {
	/** The window lies around the start instead of beginning with it. */
	arrivalWindowCentered?: boolean | null;
	/** Minutes. */
	duration: number;
	jobStartTime: Date | string;
}

/** When a client may expect the crew: "9:00 AM – 10:00 AM", or one time where there is no window. */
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
			// A time never breaks between its digits and "AM".
			formatTime(time).replace(" ", "\u00a0"),
		);
		return first === last ? `${first}` : `${first} – ${last}`;
	}, [start, duration, arrivalWindowCentered, formatTime]);
}

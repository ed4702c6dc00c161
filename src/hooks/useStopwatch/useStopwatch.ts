import { differenceInMinutes, differenceInSeconds } from "date-fns";
import { useEffect, useMemo, useState } from "react";

type Difference = (later: Date, earlier: Date) => number;

/**
 * Creates a stopwatch hook that counts whole units since a date, initially the time of mounting. It re-renders its
 * caller at each change, so use it in the smallest component that shows the time.
 */
export const makeUseStopwatch = <Named extends object>(
	difference: Difference,
	shape: (value: number) => Named,
) =>
	function useStopwatch({ interval = 1000 }: { interval?: number } = {}) {
		const [referenceDate, setReferenceDate] = useState(() => new Date());
		const [value, setValue] = useState(0);
		useEffect(() => {
			const refresh = () => setValue(difference(new Date(), referenceDate));
			const timer = setInterval(refresh, interval);
			return () => clearInterval(timer);
		}, [referenceDate, interval]);
		return useMemo(() => ({ ...shape(value), setReferenceDate }), [value]);
	};

export const useSecondsStopwatch = makeUseStopwatch(differenceInSeconds, (seconds) => ({
	seconds,
}));
export const useMinutesStopwatch = makeUseStopwatch(differenceInMinutes, (minutes) => ({
	minutes,
}));

import { differenceInMinutes, differenceInSeconds } from "date-fns";
import { useEffect, useMemo, useState } from "react";

type Difference = (later: Date, earlier: Date) => number;

/**
 * Makes a stopwatch that counts whole units since a moment, at first that of its first use. It draws its
 * caller again at each `interval`, so give it to the smallest component that shows the time.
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

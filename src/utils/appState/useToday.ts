import { addDays, startOfToday } from "date-fns";
import { useCallback, useEffect, useState } from "react";
import { useAppState } from "./useAppState";

/** The start of the present day, also when the app has been open or asleep since yesterday. */
export function useToday(): Date {
	const [today, setToday] = useState(startOfToday);
	const look = useCallback(() => {
		const now = startOfToday();
		setToday((known) => (+now === +known ? known : now));
	}, []);
	useAppState(look);
	useEffect(() => {
		const timer = setTimeout(look, +addDays(today, 1) - Date.now() + 1);
		return () => clearTimeout(timer);
	}, [today, look]);
	return today;
}

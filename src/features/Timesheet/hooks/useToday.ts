import { startOfToday } from "date-fns";
import { useState } from "react";
import { useAppState } from "@/utils/appState";

/** The start of the present day, also when the app has been open since yesterday. */
export function useToday(): Date {
	const [today, setToday] = useState(startOfToday);
	useAppState(() => {
		const now = startOfToday();
		if (+now !== +today) setToday(now);
	});
	return today;
}

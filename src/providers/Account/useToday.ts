import { addDays } from "date-fns";
import { useCallback, useEffect, useState } from "react";
import { useAppState } from "@/utils/appState";
import { accountDay, accountToday } from "@/utils/format";
import { defaultAccount } from "@/utils/permissions";
import { useAccountContext } from "./AccountProvider";

/**
 * The start of the account's present day, as the phone shows dates; also when the app has been open or
 * asleep since yesterday. All that a screen calls "today" is this day, whatever the phone's own zone is.
 */
export function useToday(): Date {
	const { timezone } = useAccountContext().account;
	// With nobody signed in the phone's zone counts, and finding out its name would hold up the start.
	const timeZone = timezone === defaultAccount.timezone ? "" : timezone.name;
	const [today, setToday] = useState(() => accountToday(timeZone));
	const look = useCallback(() => {
		const now = accountToday(timeZone);
		setToday((known) => (+now === +known ? known : now));
	}, [timeZone]);
	useAppState(look);
	useEffect(look, [look]);
	useEffect(() => {
		const tomorrow = addDays(today, 1);
		const midnight = timeZone ? accountDay(timeZone, tomorrow).startAt : tomorrow;
		const timer = setTimeout(look, Math.max(0, +midnight - Date.now()) + 1);
		return () => clearTimeout(timer);
	}, [today, timeZone, look]);
	return today;
}

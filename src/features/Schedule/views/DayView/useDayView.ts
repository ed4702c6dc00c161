import { useCallback, useEffect, useState } from "react";
import { useSessionStoreSubscription, useToggleCalendar } from "@/providers/SessionStore";

/** Whether the work without a time is open. It and the month calendar are never open together. */
export function useDayView() {
	const [anytimeExpanded, setAnytimeExpanded] = useState(false);
	const toggleCalendar = useToggleCalendar();
	const { subscribe, getState } = useSessionStoreSubscription();
	const onToggleAnytime = useCallback(() => {
		toggleCalendar(false);
		setAnytimeExpanded((isExpanded) => !isExpanded);
	}, [toggleCalendar]);
	useEffect(
		() =>
			subscribe(() => {
				if (getState().calendarIsShown) setAnytimeExpanded(false);
			}),
		[subscribe, getState],
	);
	return { anytimeExpanded, onToggleAnytime };
}

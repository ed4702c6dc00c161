import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { useLatest } from "@/utils/useLatest";
import { useHomeContext } from "../../context";
import type { ScheduleCard } from "./scheduleCards";

/** Stored instead of an id while the card for a new job is in view. Without an id, the next appointment is focused. */
const CLEAR_FOCUS = "clear";

interface Options {
	cards: readonly ScheduleCard[];
	nextCard: ScheduleCard | undefined;
	/** Whether the service has responded: the cached day may be from yesterday evening. */
	isRequestDone: boolean;
}

/**
 * The appointment that the map and the cards focus. It is the next one when the day first shows and whenever the user
 * returns to Home; otherwise only the user changes it.
 */
export function useFocusedAppointment({ cards, nextCard, isRequestDone }: Options) {
	const { focusedAppointmentId, setFocusedAppointmentId } = useHomeContext();
	const isHomeFocused = useIsFocused();
	const isFocusAutomatic = useRef(true);
	const hasLeftHome = useRef(false);
	const latestNextCardRef = useLatest(nextCard);
	const hasCards = cards.length > 0;

	useEffect(() => {
		if (!isFocusAutomatic.current || !hasCards) return;
		setFocusedAppointmentId(latestNextCardRef.current?.appointmentId);
		if (isRequestDone) isFocusAutomatic.current = false;
	}, [hasCards, isRequestDone, setFocusedAppointmentId]);

	useEffect(() => {
		if (!isHomeFocused) {
			hasLeftHome.current = true;
			return;
		}
		const next = latestNextCardRef.current;
		if (hasLeftHome.current && next) setFocusedAppointmentId(next.appointmentId);
	}, [isHomeFocused, setFocusedAppointmentId]);

	const focusCard = useCallback(
		(card: ScheduleCard | undefined) => {
			isFocusAutomatic.current = false;
			setFocusedAppointmentId(card?.appointmentId ?? CLEAR_FOCUS);
		},
		[setFocusedAppointmentId],
	);
	return { focusedId: focusedAppointmentId ?? nextCard?.appointmentId, focusCard };
}

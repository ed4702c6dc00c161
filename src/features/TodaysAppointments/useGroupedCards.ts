import { useQuery } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useMemo, useReducer, useRef } from "react";
import { useErrorToShow } from "@/components/LoadAndError";
import { useScheduledItemsSubscription } from "@/hooks/useScheduledItemsSubscription";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { useToday } from "@/providers/Account";
import { takesPlaceOn } from "@/utils/format";
import { correctedNow } from "@/utils/network";
import { mapAppointments } from "./appointment";
import { APPOINTMENTS_TODAY_QUERY } from "./appointmentsTodayQuery";
import { calculateGroupedCards } from "./groupedCards";
import { useTickingTimers } from "./useTickingTimers";

/** A phone that completes a visit stops its timer right afterwards, which no event reports. */
const TIMER_STOP_DELAY_MS = 3000;

/** Today's appointments by member and status. */
export function useGroupedCards() {
	const today = useToday();
	const range = useScheduleTimeRange(today);
	const isFocused = useIsFocused();
	const tickingTimers = useTickingTimers(isFocused);
	const { data, error, loading, refetch } = useQuery(APPOINTMENTS_TODAY_QUERY, {
		variables: { startAt: range.startAt.toISOString(), endAt: range.endAt.toISOString() },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const nodes = data?.scheduledItems.nodes;
	// What is late depends on the time, even if a response is the same as the last one.
	const [refreshCount, countRefresh] = useReducer((count: number) => count + 1, 0);
	const refetchAppointments = () => refetch().finally(countRefresh);
	const timersRefetchTimeout = useRef<ReturnType<typeof setTimeout>>(undefined);
	useEffect(() => () => clearTimeout(timersRefetchTimeout.current), []);
	const refetchTimersLater = () => {
		clearTimeout(timersRefetchTimeout.current);
		timersRefetchTimeout.current = setTimeout(() => {
			void tickingTimers.refetch();
		}, TIMER_STOP_DELAY_MS);
	};
	useScheduledItemsSubscription({
		...range,
		refetch: () => {
			refetchTimersLater();
			return refetchAppointments();
		},
		appointmentCount: nodes?.length,
	});

	const appointments = useMemo(() => {
		const todaysNodes = (nodes ?? []).filter((item) => takesPlaceOn(item, range));
		return mapAppointments(todaysNodes);
	}, [nodes, range]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: a refresh and, offline, the user's return read the clock again
	const rows = useMemo(
		() =>
			calculateGroupedCards(correctedNow().getTime() / 1000, appointments, tickingTimers.timers),
		[appointments, tickingTimers.timers, refreshCount, isFocused],
	);
	const visibleError = useErrorToShow(error ?? tickingTimers.error, data !== undefined);
	return {
		data: rows,
		isLoaded: data !== undefined,
		loading,
		error: visibleError !== undefined,
		refetch: () => Promise.all([refetchAppointments(), tickingTimers.refetch()]),
		refetchTimers: tickingTimers.refetch,
	};
}

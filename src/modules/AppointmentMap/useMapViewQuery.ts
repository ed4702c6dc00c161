import { useQuery } from "@apollo/client/react";
import { format } from "date-fns/format";
import { useMemo, useState } from "react";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useScheduledItemsSubscription } from "@/hooks/useScheduledItemsSubscription";
import { useScheduleTimeRange } from "@/hooks/useScheduleTimeRange";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import {
	useSelectedAssignedUsers,
	useSelectedDate,
	useShowUnscheduledToggle,
} from "@/providers/ScheduleStore";
import { toCards } from "./cards";
import { MAP_VIEW_QUERY } from "./mapViewQuery";

/** The data for the schedule's map of the selected day. */
export function useMapViewQuery() {
	const [selectedDate] = useSelectedDate();
	const [selectedAssignedUsers] = useSelectedAssignedUsers();
	const [showUnscheduled] = useShowUnscheduledToggle();
	const isOnline = useIsDeviceOnline();
	const canShowUnscheduled = useFlags().flagEnabled(FLAGS.UnscheduledAppointmentsOnMap);
	const range = useScheduleTimeRange(selectedDate);
	const startDate = format(selectedDate, "yyyy-MM-dd");
	const includeUnscheduled = showUnscheduled && canShowUnscheduled;
	const variables = useMemo(
		() => ({
			startDate,
			assignedTo: selectedAssignedUsers.map(({ id }) => id),
			includeUnscheduled,
		}),
		[startDate, selectedAssignedUsers, includeUnscheduled],
	);
	const { data, error, loading, refetch } = useQuery(MAP_VIEW_QUERY, {
		variables,
		fetchPolicy: isOnline ? "cache-and-network" : "cache-first",
		nextFetchPolicy: "cache-first",
		notifyOnNetworkStatusChange: false,
	});
	useScheduledItemsSubscription({
		...range,
		refetch,
		showUnscheduled: includeUnscheduled,
		appointmentCount: data?.mapView.appointments.length,
	});
	// The cards hold names, titles and addresses as texts, which don't follow changes of their records.
	useRefetchOnFocus({ refetch, hasResult: !loading });
	// Keeps the pins while work without a date is added or removed, so that they don't flicker.
	const dayAndTeam = [startDate, ...variables.assignedTo].join();
	const [lastLoaded, setLastLoaded] = useState({ data, dayAndTeam });
	if (data && (lastLoaded.data !== data || lastLoaded.dayAndTeam !== dayAndTeam))
		setLastLoaded({ data, dayAndTeam });
	const lastData = lastLoaded.dayAndTeam === dayAndTeam ? lastLoaded.data : undefined;
	const mapView = (data ?? lastData)?.mapView;
	const { appointments, markers } = mapView ?? {};
	const cards = useMemo(() => toCards(appointments ?? []), [appointments]);
	const markersWithId = useMemo(
		() => (markers ?? []).map((marker) => ({ ...marker, id: marker.appointmentIds.join(",") })),
		[markers],
	);
	return {
		selectedAssignedUsers,
		selectedDate,
		/** Undefined until there is an answer for this day and these people: old pins would be misleading. */
		data: mapView,
		cards,
		markers: markersWithId,
		error,
		refetch,
	};
}

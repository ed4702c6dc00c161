import { useEffect } from "react";
import { useCalendarDatePicker } from "@/components/CalendarDatePicker";
import { useMapViewQuery } from "@/modules/AppointmentMap";
import { Analytics } from "@/utils/analytics";
import { useAnswerState } from "../../hooks/useScheduledRange";
import { MapViewPage } from "./MapViewPage";

/** The selected day of the selected members on a map. */
export function MapView() {
	const { data, cards, markers, error, refetch, selectedDate, selectedAssignedUsers } =
		useMapViewQuery();
	const state = useAnswerState({ isKnown: data !== undefined, error, refetch });
	const [calendar, isCalendarOpen] = useCalendarDatePicker();
	useEffect(() => {
		void Analytics.trackIntercomEvent("map_view");
	}, []);
	return (
		<MapViewPage
			{...state}
			calendar={calendar}
			isCalendarOpen={isCalendarOpen}
			day={selectedDate.toDateString()}
			selectedAssignedUsers={selectedAssignedUsers}
			appointments={cards}
			markers={markers}
			mapViewItems={data}
		/>
	);
}

import { useCalendarDatePicker } from "@/components/CalendarDatePicker";
import { useMapViewQuery } from "@/modules/AppointmentMap";
import { useOnMount } from "@/tessaline";
import { Analytics } from "@/utils/analytics";
import { useScheduleStatus } from "../../hooks/useScheduleStatus";
import { MapViewPage } from "./MapViewPage";

/** The selected day of the selected members on a map. */
export function MapView() {
	const { data, cards, markers, error, refetch, selectedDate, selectedAssignedUsers } =
		useMapViewQuery();
	const status = useScheduleStatus({ hasData: data !== undefined, error, refetch });
	const [calendar, isCalendarOpen] = useCalendarDatePicker();
	useOnMount(() => void Analytics.trackIntercomEvent("map_view"));
	return (
		<MapViewPage
			{...status}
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

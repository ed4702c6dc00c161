import { useHandleMapViewZoom } from "@/modules/AppointmentMap";
import type { ScheduleCard } from "./scheduleCards";
import { useMarkers } from "./useMarkers";

interface Options {
	cards: readonly ScheduleCard[];
	focusedId: string | undefined;
	areVisitsLoading: boolean;
}

/** What the map shows: a pin for each location, and the region around the focused one. */
export function useMapContent({ cards, focusedId, areVisitsLoading }: Options) {
	const markers = useMarkers(cards);
	const focusedMarker = focusedId
		? markers.find(({ appointmentIds }) => appointmentIds.includes(focusedId))
		: undefined;
	const { centeredRegion, locationPermissionGranted } = useHandleMapViewZoom({
		coordinates: focusedMarker?.coordinates,
		isLoading: areVisitsLoading,
	});
	return {
		markers,
		focusedMarker,
		region: centeredRegion,
		showsUserLocation: locationPermissionGranted && centeredRegion !== undefined,
	};
}

import type { Coordinates } from "@/platform/map";
import type { MapViewItemsQuery } from "./mapViewQuery.generated";
import type { MapMarker } from "./types";

type Appointment = MapViewItemsQuery["mapView"]["appointments"][number];

/** An appointment that can be shown on the map. */
export interface AppointmentDetails extends Appointment {
	/** The card's key, since a visit and a request may have the same `id`. */
	key: string;
}

export function toCards(appointments: readonly Appointment[]): AppointmentDetails[] {
	/** How often each key has occurred. */
	const keyCounts = new Map<string, number>();
	return appointments.map((appointment) => {
		const key = `${appointment.type} ${appointment.id}`;
		const count = keyCounts.get(key) ?? 0;
		keyCounts.set(key, count + 1);
		// A request may have several assessments.
		return { ...appointment, key: count > 0 ? `${key} ${count}` : key };
	});
}

const isSameSpot = (a: Coordinates | null | undefined, b: Coordinates) =>
	a?.latitude === b.latitude && a.longitude === b.longitude;

const isAtMarker = ({ id, location }: AppointmentDetails, marker: MapMarker) =>
	marker.appointmentIds.includes(id) &&
	isSameSpot(location?.address.coordinates, marker.coordinates);

export const markerOf = (
	card: AppointmentDetails,
	markers: readonly MapMarker[],
): MapMarker | undefined => markers.find((marker) => isAtMarker(card, marker));

/** The card of the first appointment at the pin. Undefined for reserved time, e.g. for a drive. */
export const cardOf = (
	marker: MapMarker,
	cards: readonly AppointmentDetails[],
): AppointmentDetails | undefined =>
	cards.find((card) => card.id === marker.appointmentIds[0] && isAtMarker(card, marker));

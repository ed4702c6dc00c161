import { type Map as LeafletMap, latLngBounds, point } from "leaflet";
import { type Coordinates, type MapPadding, PIN_ROOM, type Region } from "./types";
import { zoomOf } from "./zoomOf";

/** The width of a map that isn't laid out yet: that of a phone. */
const DEFAULT_WIDTH_PX = 390;

/** The zoom at which the region is as wide as the map. */
export const zoomFor = (map: LeafletMap, { longitudeDelta }: Region): number =>
	zoomOf(longitudeDelta, map.getSize().x || DEFAULT_WIDTH_PX);

interface Movement {
	zoom: number;
	padding: MapPadding & { left?: number; right?: number };
	durationMs: number;
}

/** Centres a spot in the part of the map that isn't covered. */
export function centreMap(
	map: LeafletMap,
	{ latitude, longitude }: Coordinates,
	{ zoom, padding, durationMs }: Movement,
) {
	const { top, bottom, left = 0, right = 0 } = padding;
	const shift = point((right - left) / 2, (bottom - top) / 2);
	const centre = map.unproject(map.project([latitude, longitude], zoom).add(shift), zoom);
	map.setView(centre, zoom, { animate: durationMs > 0, duration: durationMs / 1000 });
}

/** Shows the whole region, with room for pins at its edges. */
export function fitRegion(
	map: LeafletMap,
	region: Region,
	{ padding, durationMs }: { padding: MapPadding; durationMs: number },
) {
	const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
	const margins = {
		...PIN_ROOM,
		top: padding.top + PIN_ROOM.top,
		bottom: padding.bottom + PIN_ROOM.bottom,
	};
	const corners = latLngBounds(
		[latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
		[latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
	);
	const coveredSize = point(margins.left + margins.right, margins.top + margins.bottom);
	const zoom = map.getBoundsZoom(corners, false, coveredSize);
	centreMap(map, region, { zoom, padding: margins, durationMs });
}

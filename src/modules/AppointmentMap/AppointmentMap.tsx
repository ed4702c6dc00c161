import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import {
	type Coordinates,
	type MapHandle,
	type MapPadding,
	type MapStyle,
	MapView,
	type Region,
} from "@/platform/map";
import { useLatest } from "@/utils/useLatest";
import { DEFAULT_DURATION, MAP_VIEW_DEFAULT_COORDINATES } from "./constants";
import { DynamicMarkerIcon, getMarkerAnchor, sizeOfMarker } from "./DynamicMarkerIcon";
import { freeLabels } from "./freeLabels";
import type { MapMarker } from "./types";

interface Props {
	markers: readonly MapMarker[];
	focusedMarker: MapMarker | undefined;
	/** Where to go; the map stays where somebody has moved it until this names another spot. */
	region?: Region;
	/** Shown as a whole each time that another object comes. */
	overview?: Region;
	/** Where to go with each new object, at the zoom that somebody has chosen. */
	center?: Coordinates;
	/** Each new object comes out from under what lies over the map. */
	revealed?: Coordinates;
	padding: MapPadding;
	mapStyle: MapStyle;
	showsUserLocation: boolean;
	needsTwoFingers?: boolean;
	isTeamView?: boolean;
	onMarkerPress: (marker: MapMarker) => void;
}

/** One spot, one pin: its ids may change, its place doesn't. */
const keyOf = ({ coordinates: { latitude, longitude } }: MapMarker) => `${latitude},${longitude}`;

/** Appointments as pins on a map. */
export default function AppointmentMap({
	markers,
	focusedMarker,
	region,
	overview,
	center,
	revealed,
	isTeamView = false,
	onMarkerPress,
	...view
}: Props) {
	const map = useRef<MapHandle>(null);
	const [isReady, setIsReady] = useState(false);
	const [initialRegion] = useState(region ?? overview ?? MAP_VIEW_DEFAULT_COORDINATES);
	const focusedKey = focusedMarker && keyOf(focusedMarker);
	const latest = useLatest({ markers, onMarkerPress, region });

	const { latitude, longitude } = region ?? initialRegion;
	const { top, bottom } = view.padding;
	// biome-ignore lint/correctness/useExhaustiveDependencies: a new object for the same spot moves nothing
	useEffect(() => {
		const target = latest.current.region;
		if (isReady && target) map.current?.animateToRegion(target, DEFAULT_DURATION);
	}, [isReady, latitude, longitude, top, bottom]);

	const hasOverview = useRef(false);
	useEffect(() => {
		if (!isReady || !overview) return;
		map.current?.fitRegion(overview, hasOverview.current ? DEFAULT_DURATION : 0);
		hasOverview.current = true;
	}, [isReady, overview]);
	useEffect(() => {
		if (isReady && center) map.current?.moveTo(center, DEFAULT_DURATION);
	}, [isReady, center]);
	useEffect(() => {
		if (!isReady || !revealed) return;
		// By then the map has made room for what covers it.
		const timer = setTimeout(() => map.current?.reveal(revealed, DEFAULT_DURATION), 300);
		return () => clearTimeout(timer);
	}, [isReady, revealed]);

	const [zoom, setZoom] = useState<number>();
	const pins = useMemo(() => {
		const boxes = markers.map((marker) => {
			const key = keyOf(marker);
			const isFocused = key === focusedKey;
			const { textWidth: labelWidth, ...size } = sizeOfMarker(marker, isFocused);
			return { key, isFocused, ...marker.coordinates, ...size, labelWidth };
		});
		const labels = zoom === undefined ? undefined : freeLabels(boxes, zoom);
		return markers.map((marker) => {
			const key = keyOf(marker);
			const isFocused = key === focusedKey;
			const hasLabel = isFocused || Boolean(labels?.has(key));
			const { id: _, ...drawn } = marker;
			return {
				key,
				coordinates: marker.coordinates,
				anchor: getMarkerAnchor(marker, isFocused, hasLabel),
				zIndex: isFocused ? 1000 : 0,
				label: marker.label,
				version: JSON.stringify([drawn, isFocused, isTeamView, hasLabel]),
				icon: (
					<DynamicMarkerIcon
						marker={marker}
						isFocused={isFocused}
						isTeamView={isTeamView}
						hasLabel={hasLabel}
					/>
				),
			};
		});
	}, [markers, focusedKey, isTeamView, zoom]);
	const press = useCallback((key: string) => {
		const marker = latest.current.markers.find((known) => keyOf(known) === key);
		if (marker) latest.current.onMarkerPress(marker);
	}, []);

	return (
		<MapView
			ref={map}
			{...view}
			initialRegion={initialRegion}
			pins={pins}
			onReady={() => setIsReady(true)}
			// The pinch of two fingers ends on any fraction: labels change from quarter to quarter.
			onZoom={(next) => setZoom(Math.floor(next * 4) / 4)}
			onPinPress={press}
		/>
	);
}

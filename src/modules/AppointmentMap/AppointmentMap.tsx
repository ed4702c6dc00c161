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
	/** The map moves here whenever the position changes. In between, it stays where the user has moved it. */
	region?: Region;
	/** The map zooms to this whole region each time it is a new object. */
	overview?: Region;
	/** The map moves here each time this is a new object, and keeps the user's zoom. */
	center?: Coordinates;
	/** Each time this is a new object, the map moves the position out from under what covers it. */
	revealed?: Coordinates;
	padding: MapPadding;
	mapStyle: MapStyle;
	showsUserLocation: boolean;
	needsTwoFingers?: boolean;
	isTeamView?: boolean;
	onMarkerPress: (marker: MapMarker) => void;
}

/** Identifies a pin by its position, since its ids may change. */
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
	// biome-ignore lint/correctness/useExhaustiveDependencies: a new object with the same position must not move the map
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
		// Waits until the map's padding for whatever covers it is updated.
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
			// Rounded to quarters, so that labels don't change continuously during a pinch.
			onZoom={(next) => setZoom(Math.floor(next * 4) / 4)}
			onPinPress={press}
		/>
	);
}

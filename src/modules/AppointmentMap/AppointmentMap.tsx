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
import { findPinsWithLabel } from "./findPinsWithLabel";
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

/** Until then, the map's padding for whatever covers it is updated. */
const PADDING_UPDATE_MS = 300;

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
	...mapProps
}: Props) {
	const mapRef = useRef<MapHandle>(null);
	const [isReady, setIsReady] = useState(false);
	const [initialRegion] = useState(region ?? overview ?? MAP_VIEW_DEFAULT_COORDINATES);
	const focusedKey = focusedMarker && keyOf(focusedMarker);
	const latestProps = useLatest({ markers, onMarkerPress, region });

	const { latitude, longitude } = region ?? initialRegion;
	const { top, bottom } = mapProps.padding;
	// biome-ignore lint/correctness/useExhaustiveDependencies: a new object with the same position must not move the map
	useEffect(() => {
		const newRegion = latestProps.current.region;
		if (isReady && newRegion) mapRef.current?.animateToRegion(newRegion, DEFAULT_DURATION);
	}, [isReady, latitude, longitude, top, bottom]);

	const hasOverview = useRef(false);
	useEffect(() => {
		if (!isReady || !overview) return;
		mapRef.current?.fitRegion(overview, hasOverview.current ? DEFAULT_DURATION : 0);
		hasOverview.current = true;
	}, [isReady, overview]);
	useEffect(() => {
		if (isReady && center) mapRef.current?.moveTo(center, DEFAULT_DURATION);
	}, [isReady, center]);
	useEffect(() => {
		if (!isReady || !revealed) return;
		const timer = setTimeout(
			() => mapRef.current?.reveal(revealed, DEFAULT_DURATION),
			PADDING_UPDATE_MS,
		);
		return () => clearTimeout(timer);
	}, [isReady, revealed]);

	const [zoom, setZoom] = useState<number>();
	const pins = useMemo(() => {
		const boxes = markers.map((marker) => {
			const key = keyOf(marker);
			const isFocused = key === focusedKey;
			const { width, height, textWidth } = sizeOfMarker(marker, isFocused);
			return { key, isFocused, ...marker.coordinates, width, height, labelWidth: textWidth };
		});
		const pinsWithLabel = zoom === undefined ? undefined : findPinsWithLabel(boxes, zoom);
		return markers.map((marker) => {
			const key = keyOf(marker);
			const isFocused = key === focusedKey;
			const hasLabel = isFocused || Boolean(pinsWithLabel?.has(key));
			const { id: _, ...visibleFields } = marker;
			return {
				key,
				coordinates: marker.coordinates,
				anchor: getMarkerAnchor(marker, isFocused, hasLabel),
				zIndex: isFocused ? 1000 : 0,
				label: marker.label,
				version: JSON.stringify([visibleFields, isFocused, isTeamView, hasLabel]),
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
	const pressPin = useCallback((pressedKey: string) => {
		const marker = latestProps.current.markers.find((marker) => keyOf(marker) === pressedKey);
		if (marker) latestProps.current.onMarkerPress(marker);
	}, []);

	return (
		<MapView
			ref={mapRef}
			{...mapProps}
			initialRegion={initialRegion}
			pins={pins}
			onReady={() => setIsReady(true)}
			// Rounded to quarters, so that labels don't change continuously during a pinch.
			onZoom={(newZoom) => setZoom(Math.floor(newZoom * 4) / 4)}
			onPinPress={pressPin}
		/>
	);
}

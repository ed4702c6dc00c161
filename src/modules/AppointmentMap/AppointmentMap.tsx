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
import { DynamicMarkerIcon } from "./DynamicMarkerIcon";
import { findPinsWithLabel, type PinBox } from "./findPinsWithLabel";
import { getMarkerAnchor, heightOf, textWidthOf, widthOf } from "./markerSize";
import type { MapMarker } from "./types";

/** What the map is to show. Objects that move it when they are new must stay the same between renders. */
interface MapMovements {
	/** The map moves here whenever the position changes. In between, it stays where the user has moved it. */
	region?: Region;
	/** The map zooms to this whole region each time it is a new object. */
	overview?: Region;
	/** The map moves here each time this is a new object, and keeps the user's zoom. */
	center?: Coordinates;
	/** Each time this is a new object, the map moves the position out from under what covers it. */
	revealed?: Coordinates;
	padding: MapPadding;
}

interface Props extends MapMovements {
	markers: readonly MapMarker[];
	focusedMarker: MapMarker | undefined;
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

/** Moves the map, as soon as it is ready. */
function useMapMovements({ region, overview, center, revealed, padding }: MapMovements) {
	const mapRef = useRef<MapHandle>(null);
	const [isReady, setIsReady] = useState(false);
	const [initialRegion] = useState(region ?? overview ?? MAP_VIEW_DEFAULT_COORDINATES);
	const regionRef = useLatest(region);

	const { latitude, longitude } = region ?? initialRegion;
	const { top, bottom } = padding;
	// biome-ignore lint/correctness/useExhaustiveDependencies: a new object with the same position must not move the map
	useEffect(() => {
		const newRegion = regionRef.current;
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

	return { mapRef, initialRegion, onReady: () => setIsReady(true) };
}

const measurePins = (markers: readonly MapMarker[], focusedKey: string | undefined): PinBox[] =>
	markers.map((marker) => {
		const key = keyOf(marker);
		const isFocused = key === focusedKey;
		return {
			key,
			isFocused,
			...marker.coordinates,
			width: widthOf(marker, isFocused),
			height: heightOf(isFocused),
			labelWidth: textWidthOf(marker),
		};
	});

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
	const { padding } = mapProps;
	const { mapRef, initialRegion, onReady } = useMapMovements({
		region,
		overview,
		center,
		revealed,
		padding,
	});
	const focusedKey = focusedMarker && keyOf(focusedMarker);
	const [zoom, setZoom] = useState<number>();
	const pins = useMemo(() => {
		// Before the zoom is known, only the focused pin has a label.
		const pinsWithLabel =
			zoom === undefined
				? new Set([focusedKey])
				: findPinsWithLabel(measurePins(markers, focusedKey), zoom);
		return markers.map((marker) => {
			const key = keyOf(marker);
			const isFocused = key === focusedKey;
			const hasLabel = pinsWithLabel.has(key);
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

	const latestProps = useLatest({ markers, onMarkerPress });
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
			onReady={onReady}
			// Rounded to quarters, so that labels don't change continuously during a pinch.
			onZoom={(newZoom) => setZoom(Math.floor(newZoom * 4) / 4)}
			onPinPress={pressPin}
		/>
	);
}

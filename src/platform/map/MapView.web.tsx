import { map as createLeafletMap, type Map as LeafletMap } from "leaflet";
import { useCallback, useEffect, useImperativeHandle, useRef, useState } from "react";
import { useLatest } from "@/utils/useLatest";
import { addLeafletStyles } from "./leafletStyles";
import { MapPin, UserLocation } from "./MapMarkers.web";
import { centreMap, fitRegion, zoomFor } from "./moveMap.web";
import { TownLayer } from "./TownLayer.web";
import type { MapViewProps } from "./types";

/** Under another screen the map has no size, and Leaflet would throw when it calculates a zoom. */
const hasSize = (map: LeafletMap) => map.getSize().x > 0 && map.getSize().y > 0;

type MapOptions = Pick<MapViewProps, "initialRegion" | "padding" | "needsTwoFingers">;

function createMap(
	container: HTMLElement,
	{ initialRegion, padding, needsTwoFingers }: MapOptions,
): LeafletMap {
	addLeafletStyles();
	const hasMouse = matchMedia("(pointer: fine)").matches;
	const map = createLeafletMap(container, {
		zoomSnap: 0,
		zoomControl: false,
		attributionControl: false,
		keyboard: false,
		dragging: !needsTwoFingers || hasMouse,
		scrollWheelZoom: !needsTwoFingers,
	});
	const zoom = zoomFor(map, initialRegion);
	centreMap(map, initialRegion, { zoom, padding, durationMs: 0 });
	new TownLayer().addTo(map);
	return map;
}

/** The map of browser builds: an invented town at real coordinates, as nothing is loaded from the internet. */
export function MapView({
	ref,
	initialRegion,
	pins,
	padding,
	showsUserLocation,
	needsTwoFingers = false,
	onReady,
	onZoom,
	onPinPress,
}: MapViewProps) {
	const containerRef = useRef<HTMLDivElement>(null);
	const [map, setMap] = useState<LeafletMap>();
	const latestProps = useLatest({
		initialRegion,
		padding,
		needsTwoFingers,
		onReady,
		onZoom,
		onPinPress,
	});
	/** Always the same function, so that unchanged pins aren't rendered again. */
	const handlePinPress = useCallback((key: string) => latestProps.current.onPinPress(key), []);

	/** Moves requested while the map had no size. */
	const pendingMovesRef = useRef<((map: LeafletMap) => void)[]>([]);
	const moveWhenVisible = useCallback(
		(move: (map: LeafletMap) => void) => {
			if (!map) return;
			if (hasSize(map)) move(map);
			else pendingMovesRef.current.push(move);
		},
		[map],
	);

	useEffect(() => {
		const container = containerRef.current;
		if (!container) return;
		let createdMap: LeafletMap | undefined;
		const startMap = () => {
			const newMap = createMap(container, latestProps.current);
			const reportZoom = () => latestProps.current.onZoom(newMap.getZoom());
			newMap.on("zoomend", reportZoom);
			reportZoom();
			setMap(newMap);
			latestProps.current.onReady();
			return newMap;
		};
		const resizeObserver = new ResizeObserver(() => {
			createdMap?.invalidateSize({ animate: false });
			if (!container.clientWidth || !container.clientHeight) return;
			createdMap ??= startMap();
			for (const move of pendingMovesRef.current.splice(0)) move(createdMap);
		});
		resizeObserver.observe(container);
		return () => {
			resizeObserver.disconnect();
			// Otherwise Leaflet would finish a running zoom on the removed map.
			if (createdMap) Object.assign(createdMap, { _animatingZoom: false }).remove();
		};
	}, []);

	useImperativeHandle(
		ref,
		() => ({
			animateToRegion: (region, durationMs) =>
				moveWhenVisible((map) => {
					const { padding } = latestProps.current;
					centreMap(map, region, { zoom: zoomFor(map, region), padding, durationMs });
				}),
			fitRegion: (region, durationMs) =>
				moveWhenVisible((map) => {
					const { padding } = latestProps.current;
					fitRegion(map, region, { padding, durationMs });
				}),
			moveTo: (spot, durationMs) =>
				moveWhenVisible((map) => {
					const { padding } = latestProps.current;
					centreMap(map, spot, { zoom: map.getZoom(), padding, durationMs });
				}),
			reveal: (spot, durationMs) =>
				moveWhenVisible((map) => {
					const { padding } = latestProps.current;
					const size = map.getSize();
					const { x, y } = map.latLngToContainerPoint([spot.latitude, spot.longitude]);
					const isVisible = x > 0 && x < size.x && y > padding.top && y < size.y - padding.bottom;
					if (!isVisible) centreMap(map, spot, { zoom: map.getZoom(), padding, durationMs });
				}),
		}),
		[moveWhenVisible],
	);

	// As on phones, the centre of the uncovered part stays the same.
	const shift = (padding.bottom - padding.top) / 2;
	const lastShiftRef = useRef(shift);
	useEffect(() => {
		const distance = shift - lastShiftRef.current;
		if (distance) moveWhenVisible((map) => map.panBy([0, distance], { duration: 0.2 }));
		lastShiftRef.current = shift;
	}, [moveWhenVisible, shift]);

	return (
		<>
			<div
				ref={containerRef}
				style={{ position: "absolute", inset: 0, touchAction: needsTwoFingers ? "pan-y" : "none" }}
			/>
			{map
				? pins.map((pin) => <MapPin key={pin.key} map={map} pin={pin} onPress={handlePinPress} />)
				: null}
			{map && showsUserLocation ? <UserLocation map={map} /> : null}
		</>
	);
}

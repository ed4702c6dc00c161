import {
	DomEvent,
	divIcon,
	type Map as LeafletMap,
	latLngBounds,
	type Marker,
	map as makeMap,
	marker,
	point,
} from "leaflet";
import { memo, useCallback, useEffect, useImperativeHandle, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { useLatest } from "@/utils/useLatest";
import { location } from "../location";
import { isSamePin, type PinProps } from "./isSamePin";
import { addLeafletStyles } from "./leafletStyles";
import { TownLayer } from "./TownLayer.web";
import {
	type Coordinates,
	type MapPadding,
	type MapViewProps,
	PIN_ROOM,
	type Region,
} from "./types";
import { zoomOf } from "./zoomOf";

function centreMap(
	map: LeafletMap,
	{ latitude, longitude }: Coordinates,
	zoom: number,
	{ top, bottom, left = 0, right = 0 }: MapPadding & { left?: number; right?: number },
	durationMs: number,
) {
	// Centres the spot in the part of the map that isn't covered.
	const shift = point((right - left) / 2, (bottom - top) / 2);
	const centre = map.unproject(map.project([latitude, longitude], zoom).add(shift), zoom);
	map.setView(centre, zoom, { animate: durationMs > 0, duration: durationMs / 1000 });
}

const zoomFor = (map: LeafletMap, { longitudeDelta }: Region) =>
	zoomOf(longitudeDelta, map.getSize().x || 390);

function fitRegion(map: LeafletMap, region: Region, padding: MapPadding, durationMs: number) {
	const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
	const marginSize = {
		...PIN_ROOM,
		top: padding.top + PIN_ROOM.top,
		bottom: padding.bottom + PIN_ROOM.bottom,
	};
	const corners = latLngBounds(
		[latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
		[latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
	);
	const coveredSize = point(marginSize.left + marginSize.right, marginSize.top + marginSize.bottom);
	centreMap(map, region, map.getBoundsZoom(corners, false, coveredSize), marginSize, durationMs);
}

/** Under another screen the map has no size, and Leaflet would throw when it calculates a zoom. */
const hasSize = (map: LeafletMap) => map.getSize().x > 0 && map.getSize().y > 0;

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
	const [handlePinPress] = useState(() => (key: string) => latestProps.current.onPinPress(key));

	/** Moves requested while the map had no size. */
	const pendingMovesRef = useRef<((map: LeafletMap) => void)[]>([]);
	const moveMap = useCallback(
		(moveAction: (map: LeafletMap) => void) => {
			if (!map) return;
			if (hasSize(map)) moveAction(map);
			else pendingMovesRef.current.push(moveAction);
		},
		[map],
	);

	useEffect(() => {
		const container = containerRef.current;
		if (!container) return;
		let createdMap: LeafletMap | undefined;
		const createMap = () => {
			addLeafletStyles();
			const { initialRegion, padding, needsTwoFingers, onReady } = latestProps.current;
			const hasMouse = matchMedia("(pointer: fine)").matches;
			const newMap = makeMap(container, {
				zoomSnap: 0,
				zoomControl: false,
				attributionControl: false,
				keyboard: false,
				dragging: !needsTwoFingers || hasMouse,
				scrollWheelZoom: !needsTwoFingers,
			});
			centreMap(newMap, initialRegion, zoomFor(newMap, initialRegion), padding, 0);
			new TownLayer().addTo(newMap);
			const reportZoom = () => latestProps.current.onZoom(newMap.getZoom());
			newMap.on("zoomend", reportZoom);
			reportZoom();
			setMap(newMap);
			onReady();
			return newMap;
		};
		const resizeObserver = new ResizeObserver(() => {
			createdMap?.invalidateSize({ animate: false });
			if (!container.clientWidth || !container.clientHeight) return;
			createdMap ??= createMap();
			for (const moveAction of pendingMovesRef.current.splice(0)) moveAction(createdMap);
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
				moveMap((map) =>
					centreMap(map, region, zoomFor(map, region), latestProps.current.padding, durationMs),
				),
			fitRegion: (region, durationMs) =>
				moveMap((map) => fitRegion(map, region, latestProps.current.padding, durationMs)),
			moveTo: (spot, durationMs) =>
				moveMap((map) =>
					centreMap(map, spot, map.getZoom(), latestProps.current.padding, durationMs),
				),
			reveal: (spot, durationMs) =>
				moveMap((map) => {
					const { padding } = latestProps.current;
					const size = map.getSize();
					const { x, y } = map.latLngToContainerPoint([spot.latitude, spot.longitude]);
					const isVisible = x > 0 && x < size.x && y > padding.top && y < size.y - padding.bottom;
					if (!isVisible) centreMap(map, spot, map.getZoom(), padding, durationMs);
				}),
		}),
		[moveMap],
	);

	// As on phones, the centre of the uncovered part stays the same.
	const shift = (padding.bottom - padding.top) / 2;
	const lastShiftRef = useRef(shift);
	useEffect(() => {
		const distance = shift - lastShiftRef.current;
		if (distance) moveMap((map) => map.panBy([0, distance], { duration: 0.2 }));
		lastShiftRef.current = shift;
	}, [moveMap, shift]);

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

/** A marker whose content React renders. */
function useMarker(map: LeafletMap, { latitude, longitude }: Coordinates) {
	const [element] = useState(() => document.createElement("div"));
	const [addedMarker, setAddedMarker] = useState<Marker>();
	useEffect(() => {
		const icon = divIcon({ html: element, className: "", iconSize: [0, 0] });
		const newMarker = marker([latitude, longitude], { icon, keyboard: false }).addTo(map);
		setAddedMarker(newMarker);
		return () => {
			newMarker.remove();
		};
	}, [map, element, latitude, longitude]);
	return { element, marker: addedMarker };
}

const MapPin = memo(function MapPin({ map, pin, onPress }: PinProps & { map: LeafletMap }) {
	const { element, marker } = useMarker(map, pin.coordinates);
	useEffect(() => {
		element.setAttribute("role", "button");
		element.setAttribute("aria-label", pin.label);
		element.style.width = "max-content";
		element.style.transform = `translate(${-100 * pin.anchor.x}%, ${-100 * pin.anchor.y}%)`;
	}, [element, pin.label, pin.anchor.x, pin.anchor.y]);
	useEffect(() => {
		marker?.setZIndexOffset(pin.zIndex);
	}, [marker, pin.zIndex]);
	useEffect(() => {
		const handleClick = (event: Event) => {
			DomEvent.stopPropagation(event);
			onPress(pin.key);
		};
		element.addEventListener("click", handleClick);
		return () => element.removeEventListener("click", handleClick);
	}, [element, onPress, pin.key]);
	return createPortal(pin.icon, element);
}, isSamePin);

function UserLocation({ map }: { map: LeafletMap }) {
	const [userPosition, setUserPosition] = useState<Coordinates>();
	useEffect(() => {
		location.position().then(setUserPosition, () => undefined);
	}, []);
	return userPosition ? <UserLocationDot map={map} position={userPosition} /> : null;
}

function UserLocationDot({ map, position }: { map: LeafletMap; position: Coordinates }) {
	const { element } = useMarker(map, position);
	return createPortal(<div className="brisko-own-place" />, element);
}

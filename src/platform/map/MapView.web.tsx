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
import { addStyles } from "./leafletStyles";
import { TownLayer } from "./TownLayer.web";
import {
	type Coordinates,
	type MapPadding,
	type MapViewProps,
	PIN_ROOM,
	type Region,
} from "./types";
import { zoomOf } from "./zoomOf";

function show(
	map: LeafletMap,
	{ latitude, longitude }: Coordinates,
	zoom: number,
	{ top, bottom, left = 0, right = 0 }: MapPadding & { left?: number; right?: number },
	ms: number,
) {
	// Centres the spot in the part of the map that isn't covered.
	const shift = point((right - left) / 2, (bottom - top) / 2);
	const centre = map.unproject(map.project([latitude, longitude], zoom).add(shift), zoom);
	map.setView(centre, zoom, { animate: ms > 0, duration: ms / 1000 });
}

const zoomFor = (map: LeafletMap, { longitudeDelta }: Region) =>
	zoomOf(longitudeDelta, map.getSize().x || 390);

function showAll(map: LeafletMap, region: Region, padding: MapPadding, ms: number) {
	const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
	const room = {
		...PIN_ROOM,
		top: padding.top + PIN_ROOM.top,
		bottom: padding.bottom + PIN_ROOM.bottom,
	};
	const corners = latLngBounds(
		[latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
		[latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
	);
	const taken = point(room.left + room.right, room.top + room.bottom);
	show(map, region, map.getBoundsZoom(corners, false, taken), room, ms);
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
	const host = useRef<HTMLDivElement>(null);
	const [map, setMap] = useState<LeafletMap>();
	const latest = useLatest({
		initialRegion,
		padding,
		needsTwoFingers,
		onReady,
		onZoom,
		onPinPress,
	});
	const [press] = useState(() => (key: string) => latest.current.onPinPress(key));

	/** Moves requested while the map had no size. */
	const waiting = useRef<((map: LeafletMap) => void)[]>([]);
	const move = useCallback(
		(act: (map: LeafletMap) => void) => {
			if (!map) return;
			if (hasSize(map)) act(map);
			else waiting.current.push(act);
		},
		[map],
	);

	useEffect(() => {
		const place = host.current;
		if (!place) return;
		let made: LeafletMap | undefined;
		const begin = () => {
			addStyles();
			const { initialRegion, padding, needsTwoFingers, onReady } = latest.current;
			const hasMouse = matchMedia("(pointer: fine)").matches;
			const begun = makeMap(place, {
				zoomSnap: 0,
				zoomControl: false,
				attributionControl: false,
				keyboard: false,
				dragging: !needsTwoFingers || hasMouse,
				scrollWheelZoom: !needsTwoFingers,
			});
			show(begun, initialRegion, zoomFor(begun, initialRegion), padding, 0);
			new TownLayer().addTo(begun);
			const tellZoom = () => latest.current.onZoom(begun.getZoom());
			begun.on("zoomend", tellZoom);
			tellZoom();
			setMap(begun);
			onReady();
			return begun;
		};
		const sizes = new ResizeObserver(() => {
			made?.invalidateSize({ animate: false });
			if (!place.clientWidth || !place.clientHeight) return;
			made ??= begin();
			for (const act of waiting.current.splice(0)) act(made);
		});
		sizes.observe(place);
		return () => {
			sizes.disconnect();
			// Otherwise Leaflet would finish a running zoom on the removed map.
			if (made) Object.assign(made, { _animatingZoom: false }).remove();
		};
	}, []);

	useImperativeHandle(
		ref,
		() => ({
			animateToRegion: (region, ms) =>
				move((map) => show(map, region, zoomFor(map, region), latest.current.padding, ms)),
			fitRegion: (region, ms) => move((map) => showAll(map, region, latest.current.padding, ms)),
			moveTo: (spot, ms) =>
				move((map) => show(map, spot, map.getZoom(), latest.current.padding, ms)),
			reveal: (spot, ms) =>
				move((map) => {
					const { padding } = latest.current;
					const size = map.getSize();
					const { x, y } = map.latLngToContainerPoint([spot.latitude, spot.longitude]);
					const isSeen = x > 0 && x < size.x && y > padding.top && y < size.y - padding.bottom;
					if (!isSeen) show(map, spot, map.getZoom(), padding, ms);
				}),
		}),
		[move],
	);

	// As on phones, the centre of the uncovered part stays the same.
	const shift = (padding.bottom - padding.top) / 2;
	const lastShift = useRef(shift);
	useEffect(() => {
		const by = shift - lastShift.current;
		if (by) move((map) => map.panBy([0, by], { duration: 0.2 }));
		lastShift.current = shift;
	}, [move, shift]);

	return (
		<>
			<div
				ref={host}
				style={{ position: "absolute", inset: 0, touchAction: needsTwoFingers ? "pan-y" : "none" }}
			/>
			{map ? pins.map((pin) => <MapPin key={pin.key} map={map} pin={pin} onPress={press} />) : null}
			{map && showsUserLocation ? <OwnPlace map={map} /> : null}
		</>
	);
}

/** A marker whose content React renders. */
function useMarker(map: LeafletMap, { latitude, longitude }: Coordinates) {
	const [element] = useState(() => document.createElement("div"));
	const [made, setMade] = useState<Marker>();
	useEffect(() => {
		const icon = divIcon({ html: element, className: "", iconSize: [0, 0] });
		const added = marker([latitude, longitude], { icon, keyboard: false }).addTo(map);
		setMade(added);
		return () => {
			added.remove();
		};
	}, [map, element, latitude, longitude]);
	return { element, marker: made };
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
		const press = (event: Event) => {
			DomEvent.stopPropagation(event);
			onPress(pin.key);
		};
		element.addEventListener("click", press);
		return () => element.removeEventListener("click", press);
	}, [element, onPress, pin.key]);
	return createPortal(pin.icon, element);
}, isSamePin);

function OwnPlace({ map }: { map: LeafletMap }) {
	const [place, setPlace] = useState<Coordinates>();
	useEffect(() => {
		location.position().then(setPlace, () => undefined);
	}, []);
	return place ? <Dot map={map} place={place} /> : null;
}

function Dot({ map, place }: { map: LeafletMap; place: Coordinates }) {
	const { element } = useMarker(map, place);
	return createPortal(<div className="brisko-own-place" />, element);
}

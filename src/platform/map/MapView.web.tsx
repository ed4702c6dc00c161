import {
	DomEvent,
	divIcon,
	type Map as LeafletMap,
	type Marker,
	map as makeMap,
	marker,
	point,
} from "leaflet";
import { memo, useEffect, useImperativeHandle, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { useLatest } from "@/utils/useLatest";
import { location } from "../location";
import { isSamePin, type PinProps } from "./isSamePin";
import { addStyles } from "./leafletStyles";
import { TownLayer } from "./TownLayer.web";
import type { Coordinates, MapPadding, MapViewProps, Region } from "./types";
import { zoomOf } from "./zoomOf";

function show(map: LeafletMap, region: Region, padding: MapPadding, seconds: number) {
	const zoom = zoomOf(region.longitudeDelta, map.getSize().x || 390);
	// The spot belongs into the middle of what nothing covers.
	const shift = point(0, (padding.bottom - padding.top) / 2);
	const centre = map.unproject(
		map.project([region.latitude, region.longitude], zoom).add(shift),
		zoom,
	);
	map.setView(centre, zoom, { animate: seconds > 0, duration: seconds });
}

/** The map of browser builds: a made-up town under real coordinates, as nothing is loaded from outside. */
export function MapView({
	ref,
	initialRegion,
	pins,
	padding,
	showsUserLocation,
	needsTwoFingers = false,
	onReady,
	onPinPress,
}: MapViewProps) {
	const host = useRef<HTMLDivElement>(null);
	const [map, setMap] = useState<LeafletMap>();
	const latest = useLatest({ initialRegion, padding, needsTwoFingers, onReady, onPinPress });
	const [press] = useState(() => (key: string) => latest.current.onPinPress(key));

	useEffect(() => {
		if (!host.current) return;
		addStyles();
		const { initialRegion, padding, needsTwoFingers, onReady } = latest.current;
		const hasMouse = matchMedia("(pointer: fine)").matches;
		const made = makeMap(host.current, {
			zoomSnap: 0,
			zoomControl: false,
			attributionControl: false,
			keyboard: false,
			dragging: !needsTwoFingers || hasMouse,
			scrollWheelZoom: !needsTwoFingers,
		});
		show(made, initialRegion, padding, 0);
		new TownLayer().addTo(made);
		const sizes = new ResizeObserver(() => made.invalidateSize({ animate: false }));
		sizes.observe(host.current);
		setMap(made);
		onReady();
		return () => {
			sizes.disconnect();
			made.remove();
		};
	}, []);

	useImperativeHandle(
		ref,
		() => ({
			animateToRegion: (region, ms) => map && show(map, region, latest.current.padding, ms / 1000),
		}),
		[map],
	);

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

/** A place on the map that React draws into. */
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

import {
	marker as createMarker,
	DomEvent,
	divIcon,
	type Map as LeafletMap,
	type Marker,
} from "leaflet";
import { memo, useEffect, useState } from "react";
import { createPortal } from "react-dom";
import { location } from "../location";
import { isSamePin, type PinProps } from "./isSamePin";
import type { Coordinates } from "./types";

/** A marker whose content React renders. */
function useMarker(map: LeafletMap, { latitude, longitude }: Coordinates) {
	const [element] = useState(() => document.createElement("div"));
	const [addedMarker, setAddedMarker] = useState<Marker>();
	useEffect(() => {
		const icon = divIcon({ html: element, className: "", iconSize: [0, 0] });
		const newMarker = createMarker([latitude, longitude], { icon, keyboard: false }).addTo(map);
		setAddedMarker(newMarker);
		return () => {
			newMarker.remove();
		};
	}, [map, element, latitude, longitude]);
	return { element, marker: addedMarker };
}

export const MapPin = memo(function MapPin({ map, pin, onPress }: PinProps & { map: LeafletMap }) {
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

/** Marks where the user is. */
export function UserLocation({ map }: { map: LeafletMap }) {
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

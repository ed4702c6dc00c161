import { useEffect, useRef, useState } from "react";
import { type MapMarker, useHandleMapViewZoom } from "@/modules/AppointmentMap";
import type { Region } from "@/platform/map";

const SINGLE_PIN_SPAN_DEGREES = 0.05;
/** Several pins may be at almost the same place. */
const MIN_SPAN_DEGREES = 0.01;

function getRegion(markers: readonly MapMarker[]): Region {
	const minSpan = markers.length > 1 ? MIN_SPAN_DEGREES : SINGLE_PIN_SPAN_DEGREES;
	const getAxisExtent = (axis: "latitude" | "longitude") => {
		const values = markers.map(({ coordinates }) => coordinates[axis]);
		const min = Math.min(...values);
		const max = Math.max(...values);
		return { middle: (min + max) / 2, delta: Math.max(minSpan, max - min) };
	};
	const latitude = getAxisExtent("latitude");
	const longitude = getAxisExtent("longitude");
	return {
		latitude: latitude.middle,
		longitude: longitude.middle,
		latitudeDelta: latitude.delta,
		longitudeDelta: longitude.delta,
	};
}

interface Options {
	markers: readonly MapMarker[];
	areMarkersLoaded: boolean;
	/** Identifies the day and the members on the map. */
	contentKey: string;
	isCarouselVisible: boolean;
}

/**
 * The map's first region for each day: all its pins, else the company, else the phone's location. From then on only
 * the user moves it.
 */
export function useOverview({ markers, areMarkersLoaded, contentKey, isCarouselVisible }: Options) {
	const [overview, setOverview] = useState<Region>();
	const shownContentKey = useRef<string>(undefined);
	const hasPins = markers.length > 0;
	const { centeredRegion, locationPermissionGranted } = useHandleMapViewZoom({
		coordinates: undefined,
		isLoading: !areMarkersLoaded || hasPins,
	});
	useEffect(() => {
		if (!areMarkersLoaded || shownContentKey.current === contentKey) return;
		// Open cards move the map themselves.
		if (isCarouselVisible) {
			shownContentKey.current = contentKey;
			return;
		}
		// A new object moves the map.
		const region = hasPins ? getRegion(markers) : centeredRegion && { ...centeredRegion };
		if (!region) return;
		shownContentKey.current = contentKey;
		setOverview(region);
	}, [areMarkersLoaded, contentKey, hasPins, markers, centeredRegion, isCarouselVisible]);
	return { overview, locationPermissionGranted };
}

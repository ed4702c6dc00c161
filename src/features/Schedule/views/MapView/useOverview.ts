import { useEffect, useRef, useState } from "react";
import { type MapMarker, useHandleMapViewZoom } from "@/modules/AppointmentMap";
import type { Region } from "@/platform/map";

/** The map's extent in degrees: around a single pin, and around several close ones. */
const ALONE = 0.05;
const TOGETHER = 0.01;

function regionOf(markers: readonly MapMarker[]): Region {
	const span = markers.length > 1 ? TOGETHER : ALONE;
	const along = (axis: "latitude" | "longitude") => {
		const values = markers.map(({ coordinates }) => coordinates[axis]);
		const [from, to] = [Math.min(...values), Math.max(...values)];
		return { middle: (from + to) / 2, delta: Math.max(span, to - from) };
	};
	const [latitude, longitude] = [along("latitude"), along("longitude")];
	return {
		latitude: latitude.middle,
		longitude: longitude.middle,
		latitudeDelta: latitude.delta,
		longitudeDelta: longitude.delta,
	};
}

interface Options {
	markers: readonly MapMarker[];
	isKnown: boolean;
	/** Identifies the day and the members on the map. */
	subject: string;
	isCarouselVisible: boolean;
}

/**
 * The map's first region for each day: all its pins, else the company, else the phone's location. From then on only
 * the user moves it.
 */
export function useOverview({ markers, isKnown, subject, isCarouselVisible }: Options) {
	const [overview, setOverview] = useState<Region>();
	const shown = useRef<string>(undefined);
	const hasPins = markers.length > 0;
	const { centeredRegion, locationPermissionGranted } = useHandleMapViewZoom({
		coordinates: undefined,
		isLoading: !isKnown || hasPins,
	});
	useEffect(() => {
		if (!isKnown || shown.current === subject) return;
		const region = hasPins ? regionOf(markers) : centeredRegion && { ...centeredRegion };
		// Open cards move the map themselves.
		if (region && !isCarouselVisible) setOverview(region);
		if (region || isCarouselVisible) shown.current = subject;
	}, [isKnown, subject, hasPins, markers, centeredRegion, isCarouselVisible]);
	return { overview, locationPermissionGranted };
}

import { useEffect, useState } from "react";
import { Platform } from "react-native";
import { links } from "@/platform/links";
import { type Address, buildDestinationText } from "./addressTexts";

export enum MapApp {
	AppleMaps = "Apple Maps",
	GoogleMaps = "Google Maps",
	Waze = "Waze",
	GoogleMapsWeb = "Google Maps Web",
}

export interface MapAppEntry {
	appName: MapApp;
	displayName: string;
	/** If this can be opened, the app is installed. */
	URLScheme: string;
	/** A web address: it opens the app if that is installed, and a page with the directions otherwise. */
	directionsBaseURL: string;
}

const googleDirections = "https://www.google.com/maps/dir/?api=1&destination=";

const appleMaps: MapAppEntry = {
	appName: MapApp.AppleMaps,
	displayName: "Apple Maps",
	URLScheme: "maps://",
	directionsBaseURL: "https://maps.apple.com/?daddr=",
};

/** The supported apps, in the order in which they are offered. */
export const MAP_APPS: readonly MapAppEntry[] = [
	...(Platform.OS === "android" ? [] : [appleMaps]),
	{
		appName: MapApp.GoogleMaps,
		displayName: "Google Maps",
		URLScheme: Platform.OS === "android" ? "google.navigation:" : "comgooglemaps://",
		directionsBaseURL: googleDirections,
	},
	{
		appName: MapApp.Waze,
		displayName: "Waze",
		URLScheme: "waze://",
		directionsBaseURL: "https://waze.com/",
	},
];

/** Offered until an installed app is found. */
export const DEFAULT_MAP_APP: MapAppEntry = {
	appName: MapApp.GoogleMapsWeb,
	displayName: "Google Maps",
	URLScheme: "https://www.google.com/maps",
	directionsBaseURL: googleDirections,
};

export const determineAvailableMapApps = (): Promise<boolean[]> =>
	Promise.all(MAP_APPS.map(({ URLScheme }) => links.canOpenURL(URLScheme)));

const defaultApps = [DEFAULT_MAP_APP];

/** The map apps that are installed on the phone. */
export function useMapApps(): readonly MapAppEntry[] {
	const [apps, setApps] = useState<readonly MapAppEntry[]>(defaultApps);
	useEffect(() => {
		determineAvailableMapApps().then(
			(areInstalled) => {
				const installedApps = MAP_APPS.filter((_, index) => areInstalled[index]);
				if (installedApps.length > 0) setApps(installedApps);
			},
			() => undefined,
		);
	}, []);
	return apps;
}

export function getDestinationFromAddress(address: Address, preferCoordinates: boolean): string {
	const { coordinates, geoStatus } = address;
	// Usually the service has derived the point from the address, which a map app does at least as well.
	const shouldUseCoordinates = geoStatus === "MANUAL_OVERRIDE" || preferCoordinates;
	if (coordinates?.point && shouldUseCoordinates) return coordinates.point.replace(/\s/g, "");
	return encodeURIComponent(buildDestinationText(address));
}

/** Shows directions to an address, or to a place that is given as text. */
export function openMapURL(appName: string, destination: Address | string): void {
	const app = MAP_APPS.find((entry) => entry.appName === appName) ?? DEFAULT_MAP_APP;
	const isWaze = app.appName === MapApp.Waze;
	const isText = typeof destination === "string";
	const encodedDestination = isText
		? encodeURIComponent(destination)
		: getDestinationFromAddress(destination, isWaze);
	let path = encodedDestination;
	if (isWaze) {
		const parameter = !isText && destination.coordinates?.point ? "ll" : "q";
		path = `ul?${parameter}=${encodedDestination}&navigate=yes`;
	}
	links.openURL(app.directionsBaseURL + path).catch(() => undefined);
}

import type { Coordinates, MapStyle, Region } from "@/platform/map";

export const LATITUDE_DELTA = 0.05;
export const LONGITUDE_DELTA = 0.05;
/** The duration of the map's movements, in milliseconds. */
export const DEFAULT_DURATION = 200;

/** North America, until there is something to show. */
export const MAP_VIEW_DEFAULT_COORDINATES: Region = {
	latitude: 39.8,
	longitude: -98.6,
	latitudeDelta: 60,
	longitudeDelta: 60,
};

/** The service's value for a company that it couldn't locate. */
export const DEFAULT_COMPANY_COORDINATES: Coordinates = { latitude: 0, longitude: 0 };

export const isDefaultCompanyCoordinates = (coordinates?: Coordinates | null): boolean =>
	coordinates?.latitude === DEFAULT_COMPANY_COORDINATES.latitude &&
	coordinates.longitude === DEFAULT_COMPANY_COORDINATES.longitude;

export const regionAround = ({ latitude, longitude }: Coordinates): Region => ({
	latitude,
	longitude,
	latitudeDelta: LATITUDE_DELTA,
	longitudeDelta: LONGITUDE_DELTA,
});

const hide = (featureType: string, elementType?: string) => ({
	featureType,
	...(elementType && { elementType }),
	stylers: [{ visibility: "off" }],
});

/** The style of Home's map, paler since it is in the background. */
export const homeMapStyle: MapStyle = [
	{ stylers: [{ lightness: 50 }] },
	hide("administrative.land_parcel", "labels"),
	hide("poi", "labels.text"),
	hide("poi.business"),
	hide("road", "labels.icon"),
	hide("road.local", "labels"),
	hide("transit"),
];

export const scheduleMapStyle: MapStyle = [
	hide("administrative", "geometry"),
	hide("poi"),
	hide("road", "labels.icon"),
	hide("transit"),
];

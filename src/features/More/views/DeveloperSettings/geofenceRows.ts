import type { IntlFormatters } from "react-intl";
import { distanceBetween } from "@/modules/LocationTimers/distance";
import type { Geofence } from "@/modules/LocationTimers/fences";
import type { Coordinates, Provider } from "@/platform/location";
import { messages } from "./messages";

type Position = Pick<Coordinates, "latitude" | "longitude"> & { accuracy?: number | null };

/** On which side of a geofence's boundary a position lies. */
export enum GeofenceStatus {
	Inside = "inside",
	Outside = "outside",
	Unavailable = "unavailable",
}

const statusTexts = {
	[GeofenceStatus.Inside]: messages.geofenceInside,
	[GeofenceStatus.Outside]: messages.geofenceOutside,
	[GeofenceStatus.Unavailable]: messages.geofenceDistanceUnavailable,
};

/** In metres. A position on the boundary is inside. */
function calculateDistanceToGeofence(position: Position | null, geofence: Geofence) {
	if (!position) return { status: GeofenceStatus.Unavailable };
	const toCenter = distanceBetween(position, geofence);
	const status = toCenter <= geofence.radius ? GeofenceStatus.Inside : GeofenceStatus.Outside;
	return { toCenter, toBoundary: Math.abs(toCenter - geofence.radius), status };
}

/** The active location providers, such as "gps+network". */
export function providerLabel(provider: Provider | undefined): string | undefined {
	if (!provider) return undefined;
	const { enabled, gps, network } = provider;
	if (!enabled) return "disabled";
	if (gps && network) return "gps+network";
	if (gps) return "gps";
	return network ? "network" : "unknown";
}

const formatDegrees = (degrees: number) => degrees.toFixed(6);

interface PhonePosition {
	/** As the screen has measured it. */
	manualCoords: Position | null;
	/** As the location service has reported it last. */
	serviceCoords: Position | null;
	/** The active location providers. */
	provider: string;
}

/** A geofence as three texts. */
export function getGeofenceRowDisplayData(
	geofence: Geofence,
	{ manualCoords, serviceCoords, provider }: PhonePosition,
	formatMessage: IntlFormatters["formatMessage"],
) {
	const unavailable = formatMessage(messages.geofenceDistanceUnavailable);
	const formatMetres = (distance: number | null | undefined) =>
		distance == null ? unavailable : String(Math.round(distance));
	const manual = calculateDistanceToGeofence(manualCoords, geofence);
	const service = calculateDistanceToGeofence(serviceCoords, geofence);
	return {
		basicDetails: formatMessage(messages.geofenceBasicDetails, {
			identifier: geofence.visitId,
			address: geofence.extras.address || "N/A",
			radius: geofence.radius,
			latitude: formatDegrees(geofence.latitude),
			longitude: formatDegrees(geofence.longitude),
		}),
		manualDistance: formatMessage(messages.geofenceManualDistance, {
			distanceToCenter: formatMetres(manual.toCenter),
			distanceToBoundary: formatMetres(manual.toBoundary),
			status: formatMessage(statusTexts[manual.status]),
		}),
		serviceDetails: formatMessage(messages.geofenceServiceDetails, {
			serviceLat: serviceCoords ? formatDegrees(serviceCoords.latitude) : unavailable,
			serviceLng: serviceCoords ? formatDegrees(serviceCoords.longitude) : unavailable,
			serviceAccuracy: formatMetres(serviceCoords?.accuracy),
			provider,
			serviceDistanceToCenter: formatMetres(service.toCenter),
			serviceDistanceToBoundary: formatMetres(service.toBoundary),
			serviceStatus: formatMessage(statusTexts[service.status]),
		}),
	};
}

import { createIntl } from "react-intl";
import type { Geofence } from "@/modules/LocationTimers/fences";
import { getGeofenceRowDisplayData, providerLabel } from "./geofenceRows";

const { formatMessage } = createIntl({ locale: "en", onError: () => undefined });
const fence = {
	visitId: "MTI=",
	latitude: 51,
	longitude: -116.2,
	radius: 200,
	extras: { address: "" },
} as Geofence;
/** A point this many metres north of the centre. */
const at = (metres: number) => ({ latitude: 51 + metres / 111_195.08, longitude: -116.2 });

test.each([
	[at(250), "250m to center, 50m to boundary (Outside)"],
	[at(150), "150m to center, 50m to boundary (Inside)"],
	[null, "N/Am to center, N/Am to boundary (N/A)"],
])("a phone at %j reads %s", (place, expected) => {
	const row = getGeofenceRowDisplayData(
		fence,
		{ manualCoords: place, serviceCoords: null, provider: "gps" },
		formatMessage,
	);
	expect(row.manualDistance).toBe(`Manual: ${expected}`);
	expect(row.basicDetails).toContain(
		"Address: N/A\nRadius: 200m\nLat: 51.000000, Lng: -116.200000",
	);
	expect(row.serviceDetails).toMatch(/^Phone: N\/A, N\/A \(±N\/Am, gps\)/);
});

test.each([
	[{ enabled: false, gps: true, network: true }, "disabled"],
	[{ enabled: true, gps: true, network: true }, "gps+network"],
	[{ enabled: true, gps: false, network: true }, "network"],
	[{ enabled: true, gps: false, network: false }, "unknown"],
])("%j is called %s", (provider, expected) => expect(providerLabel(provider)).toBe(expected));

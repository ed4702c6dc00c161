import { browserStore } from "../browserStore";
import { outside } from "../outside";
import type { GeofenceEvent, Geofences, Region } from "./types";

declare module "../outside" {
	interface Reports {
		"places watched": readonly Region[];
	}
	interface News {
		"phone moved": { latitude: number; longitude: number };
		/** The user switches the phone's location off. As on Android, all watched places are then forgotten. */
		"location switched off": undefined;
		/** The phone runs the periodic check. */
		"geofence check": undefined;
	}
}

/** The watched places and the position outlive a reload, which simulates a restart of the phone. */
const store = browserStore("geofences:");
const read = <T>(key: string): T | undefined => JSON.parse(store.read(key) ?? "null") ?? undefined;
const watched = () => read<Region[]>("watched") ?? [];

const METRES_A_DEGREE = 111_195;
function isInside({ latitude, longitude, radius }: Region): boolean {
	const place = read<{ latitude: number; longitude: number }>("place");
	if (!place) return false;
	const north = (place.latitude - latitude) * METRES_A_DEGREE;
	const east =
		(place.longitude - longitude) * METRES_A_DEGREE * Math.cos((latitude * Math.PI) / 180);
	return Math.hypot(north, east) <= radius;
}

let hear: (event: GeofenceEvent) => Promise<void> = async () => undefined;
const tell = (regions: readonly Region[]) =>
	Promise.all(
		regions.map((region) =>
			hear({
				name: "geofence",
				action: isInside(region) ? "ENTER" : "EXIT",
				identifier: region.identifier,
			}),
		),
	);

outside.listen("phone moved", async (place) => {
	const before = watched().map(isInside);
	store.write("place", JSON.stringify(place));
	// As on a phone, whoever asks for the position now gets the new one.
	await undefined;
	await tell(watched().filter((region, index) => isInside(region) !== before[index]));
});
outside.listen("location switched off", () => {
	store.remove("watched");
	outside.report("places watched", []);
	return hear({ name: "lost" });
});
outside.listen("geofence check", () => hear({ name: "check" }));

export const geofences: Geofences = {
	limit: 100,
	onEvent(handler) {
		hear = handler;
		// As on an iPhone, each start reports all places.
		setTimeout(() => void tell(watched()), 0);
	},
	async watch(regions) {
		if (regions.length > geofences.limit) throw new Error("Too many geofences");
		store.write("watched", JSON.stringify(regions));
		outside.report("places watched", regions);
		setTimeout(() => void tell(regions), 0);
	},
	beginChecks: async () => undefined,
	async stop() {
		store.remove("watched");
		outside.report("places watched", []);
	},
};

export type * from "./types";

import { browserStore } from "../browserStore";
import { outside } from "../outside";
import type { GeofenceEvent, Geofences, Region } from "./types";

declare module "../outside" {
	interface Reports {
		"places watched": readonly Region[];
	}
	interface Events {
		"phone moved": { latitude: number; longitude: number };
		/** The user switches the phone's location off. As on Android, all watched places are then forgotten. */
		"location switched off": undefined;
		/** The phone runs the periodic check. */
		"geofence check": undefined;
	}
}

/** The watched places and the position outlive a reload, which simulates a restart of the phone. */
const store = browserStore("geofences:");
const readStored = <T>(key: string): T | undefined =>
	JSON.parse(store.read(key) ?? "null") ?? undefined;
const readWatchedRegions = () => readStored<Region[]>("watched") ?? [];

const METRES_PER_DEGREE = 111_195;
function isInside({ latitude, longitude, radius }: Region): boolean {
	const position = readStored<{ latitude: number; longitude: number }>("place");
	if (!position) return false;
	const north = (position.latitude - latitude) * METRES_PER_DEGREE;
	const east =
		(position.longitude - longitude) * METRES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180);
	return Math.hypot(north, east) <= radius;
}

let handleEvent: (event: GeofenceEvent) => Promise<void> = async () => undefined;
const reportRegions = (regions: readonly Region[]) =>
	Promise.all(
		regions.map((region) =>
			handleEvent({
				name: "geofence",
				action: isInside(region) ? "ENTER" : "EXIT",
				identifier: region.identifier,
			}),
		),
	);

outside.listen("phone moved", async (position) => {
	const wasInside = readWatchedRegions().map(isInside);
	store.write("place", JSON.stringify(position));
	// The simulated location listens to the same event. This lets it store the new position first, so that whoever handles
	// a geofence gets that one, as on a phone.
	await undefined;
	await reportRegions(
		readWatchedRegions().filter((region, index) => isInside(region) !== wasInside[index]),
	);
});
outside.listen("location switched off", () => {
	store.remove("watched");
	outside.report("places watched", []);
	return handleEvent({ name: "lost" });
});
outside.listen("geofence check", () => handleEvent({ name: "check" }));

export const geofences: Geofences = {
	limit: 100,
	onEvent(handler) {
		handleEvent = handler;
		// As on an iPhone, each start reports all places.
		setTimeout(() => void reportRegions(readWatchedRegions()), 0);
	},
	async watch(regions) {
		if (regions.length > geofences.limit) throw new Error("Too many geofences");
		store.write("watched", JSON.stringify(regions));
		outside.report("places watched", regions);
		setTimeout(() => void reportRegions(regions), 0);
	},
	startChecks: async () => undefined,
	async stop() {
		store.remove("watched");
		outside.report("places watched", []);
	},
};

export type * from "./types";

import { registerTaskAsync, unregisterTaskAsync as unregisterCheck } from "expo-background-task";
import { startGeofencingAsync } from "expo-location";
import { isTaskRegisteredAsync, unregisterTaskAsync } from "expo-task-manager";
import { own } from "../briskoNative/own";
import { CHECKS, FENCES } from "./tasks";
import type { Region } from "./types";

/** Unregisters the task directly: the libraries' own functions to stop fail without the permission. */
async function forget(task: string): Promise<void> {
	if (await isTaskRegisteredAsync(task)) await unregisterTaskAsync(task);
}

let last: Promise<unknown> = Promise.resolve();
/**
 * Runs the calls one after the other. Otherwise a start still in progress could finish after the logout that
 * should stop it.
 */
function inTurn<Result>(act: () => Promise<Result>): Promise<Result> {
	const next = last.then(act);
	last = next.catch(() => undefined);
	return next;
}

/** The library refuses an empty list. */
export const watch = (regions: readonly Region[]): Promise<void> =>
	inTurn(() => {
		if (!regions.length) return forget(FENCES);
		// On iPhones the library needs the background mode for continuous location, which Apple doesn't grant this app.
		return own
			? own.watchPlaces(FENCES, { places: regions })
			: startGeofencingAsync(FENCES, [...regions]);
	});

export const beginChecks = (): Promise<void> =>
	inTurn(() => registerTaskAsync(CHECKS, { minimumInterval: 15 }));

export const stop = (): Promise<void> =>
	inTurn(async () => {
		const steps = [forget(FENCES), unregisterCheck(CHECKS)];
		const failed = (await Promise.allSettled(steps)).find(({ status }) => status === "rejected");
		if (failed) throw (failed as PromiseRejectedResult).reason;
	});

import { lstatSync, mkdirSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { temporaryFolder } from "./processes.mjs";

/** Expo's command, which bundles the app for browsers and phones. */
export const bundler = "node_modules/expo/bin/cli";

/** A folder for the bundler's cache. Its content is executed, so it has to belong to this user. */
function cacheFolder() {
	const userId = process.getuid();
	const folder = join(tmpdir(), `brisko-${userId}`);
	mkdirSync(folder, { recursive: true, mode: 0o700 });
	return lstatSync(folder).uid === userId ? folder : temporaryFolder(userId);
}

/** The bundler's environment: offline, without changes to our files, and with a cache for each user. */
export function bundlerSettings() {
	return {
		TMPDIR: cacheFolder(),
		BROWSER: "none",
		EXPO_OFFLINE: "1",
		EXPO_NO_TELEMETRY: "1",
		// Otherwise it changes tsconfig.json.
		EXPO_NO_TYPESCRIPT_SETUP: "1",
		// Otherwise it announces itself in the network and downloads a debugger.
		EXPO_UNSTABLE_HEADLESS: "1",
	};
}

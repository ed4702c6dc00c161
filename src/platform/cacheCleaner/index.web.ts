import { outside } from "../outside";
import type { CacheCleaner } from "./types";

declare module "../outside" {
	interface Questions {
		/** What earlier runs have left there. */
		"files in the phone's cache?": { name: string; size: number }[];
	}
	interface Reports {
		"phone's cache cleared": string[];
	}
}

export const cacheCleaner: CacheCleaner = {
	async clear(isNeeded) {
		const files = await outside.ask("files in the phone's cache?", []);
		const deleted = files.filter(({ name }) => !isNeeded(name));
		outside.report(
			"phone's cache cleared",
			deleted.map(({ name }) => name),
		);
		return {
			deletedCount: deleted.length,
			totalSize: deleted.reduce((sum, { size }) => sum + size, 0),
		};
	},
};

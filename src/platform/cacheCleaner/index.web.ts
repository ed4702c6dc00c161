import { outside } from "../outside";
import type { CacheCleaner } from "./types";

declare module "../outside" {
	interface Questions {
		/** What the picker has left there in earlier runs. */
		"files in the picker's cache?": { name: string; size: number }[];
	}
	interface Reports {
		"picker's cache cleared": string[];
	}
}

export const cacheCleaner: CacheCleaner = {
	async clearImagePickerTempFiles(isNeeded) {
		const files = await outside.ask("files in the picker's cache?", []);
		const deleted = files.filter(({ name }) => !isNeeded(name));
		outside.report(
			"picker's cache cleared",
			deleted.map(({ name }) => name),
		);
		return {
			deletedCount: deleted.length,
			totalSize: deleted.reduce((sum, { size }) => sum + size, 0),
		};
	},
};

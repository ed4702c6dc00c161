import { cacheCleaner } from "@/platform/cacheCleaner";
import { device } from "@/platform/device";
import { openRecords } from "@/platform/records";
import { storage } from "../storage";

/**
 * Everything that waits on the phone, as one text: drafts, queued forms and uploads. Whatever file they
 * name, they name it by its file name; no other copy of a photo may exist.
 */
async function everythingWaiting(): Promise<string> {
	const records = await Promise.all(
		["fileUpload", "formSubmission"].map((name) => openRecords(name).load()),
	);
	// Nobody knows which photos that one needs.
	if (records.flat().includes(undefined)) throw new Error("A record can't be read");
	return [JSON.stringify(records), ...storage.getAllKeys().map(storage.readString)].join("\n");
}

interface ClearOptions {
	/** Names files as well. */
	underWay?: string;
	/** Left out, those of this run of the app stay: an open form may show them. */
	before?: number;
}

/** Deletes the copies of photos and shared files that nothing on the phone needs any more. */
export async function clearLeftFiles({
	underWay = "",
	before = device.startedAt(),
}: ClearOptions = {}) {
	const waiting = (await everythingWaiting()) + underWay;
	return cacheCleaner.clear((name) => waiting.includes(name), before);
}

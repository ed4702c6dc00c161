import { cacheCleaner } from "@/platform/cacheCleaner";
import { device } from "@/platform/device";
import { openRecords } from "@/platform/records";
import { storage } from "../storage";

/**
 * All drafts, queued forms and uploads on the phone, as one string. They refer to files by name, and a file named there
 * must not be deleted, since it may be a photo's only copy.
 */
async function everythingWaiting(): Promise<string> {
	const records = await Promise.all(
		["fileUpload", "formSubmission"].map((name) => openRecords(name).load()),
	);
	// An unreadable record may need any of the files.
	if (records.flat().includes(undefined)) throw new Error("A record can't be read");
	return [JSON.stringify(records), ...storage.getAllKeys().map(storage.readString)].join("\n");
}

interface ClearOptions {
	/** Further text that names files to keep. */
	otherReferences?: string;
	/** Only older files are deleted. Defaults to the app's start, since an open form may show newer ones. */
	before?: number;
}

/** Deletes the copies of photos and shared files that nothing on the phone refers to any more. */
export async function deleteUnusedFiles({
	otherReferences = "",
	before = device.startedAt(),
}: ClearOptions = {}) {
	const waiting = (await everythingWaiting()) + otherReferences;
	return cacheCleaner.clear((name) => waiting.includes(name), before);
}

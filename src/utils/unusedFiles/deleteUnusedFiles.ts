import { cacheCleaner } from "@/platform/cacheCleaner";
import { device } from "@/platform/device";
import { openRecords } from "@/platform/records";
import { storage } from "../storage";

/**
 * All drafts, queued forms and uploads on the phone, as one text. They refer to files by name, and a file named there
 * must not be deleted, since it may be a photo's only copy.
 */
async function readAllStoredText(): Promise<string> {
	const [uploads, forms] = await Promise.all([
		openRecords("fileUpload").load(),
		openRecords("formSubmission").load(),
	]);
	const records = [...uploads, ...forms];
	// An unreadable record may need any of the files.
	if (records.includes(undefined)) throw new Error("A record can't be read");
	const storedTexts = storage.getAllKeys().map(storage.readString);
	return [JSON.stringify(records), ...storedTexts].join("\n");
}

interface Options {
	/** Further text that names files to keep. */
	otherReferences?: string;
	/** Only older files are deleted. Defaults to the app's start, since an open form may show newer ones. */
	before?: number;
}

/** Deletes the copies of photos and shared files that nothing on the phone refers to any more. */
export async function deleteUnusedFiles({
	otherReferences = "",
	before = device.startedAt(),
}: Options = {}) {
	const references = (await readAllStoredText()) + otherReferences;
	return cacheCleaner.clear((fileName) => references.includes(fileName), before);
}

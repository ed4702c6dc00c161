import { videoThumbnail } from "@/platform/videoThumbnail";

interface VideoFile {
	/** Identifies the video, since names may repeat. `source` is used when it is missing. */
	id?: string;
	type?: string;
	source?: string;
}

const thumbnails = new Map<string, Promise<string>>();

/** Returns the address of a still image of a video; an empty string for any other file. */
export async function createThumbnail({ id, type, source }: VideoFile) {
	if (!source || !type?.includes("video")) return { thumbnail: "", error: false };
	const key = id ?? source;
	try {
		const thumbnail = thumbnails.get(key) ?? videoThumbnail.create(source);
		thumbnails.set(key, thumbnail);
		return { thumbnail: await thumbnail, error: false };
	} catch {
		// Lets the next call try again.
		thumbnails.delete(key);
		return { thumbnail: "", error: true };
	}
}

import { videoStill } from "@/platform/videoStill";

interface VideoFile {
	/** Names may be the same; without an id the address tells files apart. */
	id?: string;
	type?: string;
	source?: string;
}

const made = new Map<string, Promise<string>>();

/** The address of a still of a video; empty for a file of any other kind. */
export async function createThumbnail({ id, type, source }: VideoFile) {
	if (!source || !type?.includes("video")) return { thumbnail: "", error: false };
	const key = id ?? source;
	try {
		const still = made.get(key) ?? videoStill.make(source);
		made.set(key, still);
		return { thumbnail: await still, error: false };
	} catch {
		// The next showing tries again.
		made.delete(key);
		return { thumbnail: "", error: true };
	}
}

import { getThumbnailAsync } from "expo-video-thumbnails";
import type { VideoStill } from "./types";

export const videoStill: VideoStill = {
	make: async (source) => (await getThumbnailAsync(source, { time: 100, quality: 0.6 })).uri,
};

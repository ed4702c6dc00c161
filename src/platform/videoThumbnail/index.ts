import { getThumbnailAsync } from "expo-video-thumbnails";
import type { VideoThumbnail } from "./types";

export const videoThumbnail: VideoThumbnail = {
	create: async (source) => (await getThumbnailAsync(source, { time: 100, quality: 0.6 })).uri,
};

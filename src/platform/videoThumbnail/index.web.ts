import type { VideoThumbnail } from "./types";

const SHORTEST_SIDE_PX = 240;

const waitForEvent = (video: HTMLVideoElement, event: string) =>
	new Promise<void>((resolve, reject) => {
		video.addEventListener(event, () => resolve(), { once: true });
		video.addEventListener("error", () => reject(new Error("No video")), { once: true });
	});

export const videoThumbnail: VideoThumbnail = {
	async create(source) {
		const video = document.createElement("video");
		// Without this the browser shows the frame, but doesn't allow it to be read.
		video.crossOrigin = "anonymous";
		video.muted = true;
		video.preload = "auto";
		video.src = source;
		await waitForEvent(video, "loadeddata");
		video.currentTime = 0.1;
		await waitForEvent(video, "seeked");
		const scale = SHORTEST_SIDE_PX / Math.min(video.videoWidth, video.videoHeight);
		const canvas = document.createElement("canvas");
		canvas.width = video.videoWidth * scale;
		canvas.height = video.videoHeight * scale;
		canvas.getContext("2d")?.drawImage(video, 0, 0, canvas.width, canvas.height);
		return canvas.toDataURL("image/jpeg", 0.7);
	},
};

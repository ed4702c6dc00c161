import type { VideoStill } from "./types";

const side = 240;

const once = (video: HTMLVideoElement, event: string) =>
	new Promise<void>((resolve, reject) => {
		video.addEventListener(event, () => resolve(), { once: true });
		video.addEventListener("error", () => reject(new Error("No video")), { once: true });
	});

export const videoStill: VideoStill = {
	async make(source) {
		const video = document.createElement("video");
		// Without this the browser shows the frame, but doesn't allow it to be read.
		video.crossOrigin = "anonymous";
		video.muted = true;
		video.preload = "auto";
		video.src = source;
		await once(video, "loadeddata");
		video.currentTime = 0.1;
		await once(video, "seeked");
		const scale = side / Math.min(video.videoWidth, video.videoHeight);
		const canvas = document.createElement("canvas");
		canvas.width = video.videoWidth * scale;
		canvas.height = video.videoHeight * scale;
		canvas.getContext("2d")?.drawImage(video, 0, 0, canvas.width, canvas.height);
		return canvas.toDataURL("image/jpeg", 0.7);
	},
};

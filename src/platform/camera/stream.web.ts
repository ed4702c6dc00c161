import type { CameraSide } from "./types";

/** For a machine without a camera: a lawn under a moving sun. */
function drawnScene(): MediaStream {
	const canvas = document.createElement("canvas");
	canvas.width = 1600;
	canvas.height = 1200;
	const pen = canvas.getContext("2d");
	const draw = () => {
		if (!pen) return;
		pen.fillStyle = "#a9c4f5";
		pen.fillRect(0, 0, 1600, 700);
		pen.fillStyle = "#f6c83b";
		pen.beginPath();
		pen.arc((Date.now() / 10) % 1600, 250, 90, 0, 7);
		pen.fill();
		for (let stripe = 0; stripe < 8; stripe++) {
			pen.fillStyle = stripe % 2 ? "#00703c" : "#0b7548";
			pen.fillRect(stripe * 200, 700, 200, 500);
		}
	};
	draw();
	const stream = canvas.captureStream(15);
	const timer = setInterval(() => {
		draw();
		if (stream.getTracks().every(({ readyState }) => readyState === "ended")) clearInterval(timer);
	}, 66);
	return stream;
}

/** Opens the machine's camera, at the resolution that the photos need. Rejects if the user denies access. */
export async function openCamera(side: CameraSide, longestSide = 4032): Promise<MediaStream> {
	const width = Math.max(1920, longestSide);
	try {
		return await navigator.mediaDevices.getUserMedia({
			video: {
				facingMode: side === "back" ? "environment" : "user",
				width: { ideal: width },
				height: { ideal: (width * 3) / 4 },
			},
		});
	} catch (error) {
		if ((error as Error).name === "NotAllowedError") throw error;
		return drawnScene();
	}
}

declare const ImageCapture:
	| (new (
			track: MediaStreamTrack,
	  ) => { takePhoto(): Promise<Blob> })
	| undefined;

/** Copies the current frame, for browsers that can't take photos. */
async function copyFrame(video: HTMLVideoElement): Promise<Blob> {
	const { videoWidth: width, videoHeight: height } = video;
	const canvas = new OffscreenCanvas(width, height);
	canvas.getContext("2d")?.drawImage(video, 0, 0);
	return canvas.convertToBlob({ type: "image/jpeg", quality: 0.9 });
}

/**
 * Takes a photo at the camera's full size. `ImageCapture` works outside the page's thread. Reading frames
 * would block the page at each photo, and keep hundreds of megabytes after fifty.
 */
export async function takePicture(video: HTMLVideoElement): Promise<Blob> {
	const [track] = (video.srcObject as MediaStream | null)?.getVideoTracks() ?? [];
	if (!track || !video.videoWidth) throw new Error("The camera shows nothing yet");
	if (typeof ImageCapture === "undefined") return copyFrame(video);
	return new ImageCapture(track).takePhoto().catch(() => copyFrame(video));
}

/** Crops a picture to the part that the zoom showed. */
export async function cutOut(picture: Blob, zoom: number): Promise<Blob> {
	const whole = await createImageBitmap(picture);
	const width = Math.round(whole.width / zoom);
	const height = Math.round(whole.height / zoom);
	const canvas = new OffscreenCanvas(width, height);
	canvas.getContext("2d")?.drawImage(whole, (width - whole.width) / 2, (height - whole.height) / 2);
	whole.close();
	return canvas.convertToBlob({ type: "image/jpeg", quality: 0.9 });
}

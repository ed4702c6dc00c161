import type { CameraSide } from "./types";

const SAMPLE_WIDTH = 1600;
const SAMPLE_HEIGHT = 1200;
const SAMPLE_HORIZON = 700;
const STRIPE_WIDTH = 200;
const FRAMES_PER_SECOND = 15;

/** A lawn under a moving sun. */
function drawSampleFrame(context: CanvasRenderingContext2D): void {
	context.fillStyle = "#a9c4f5";
	context.fillRect(0, 0, SAMPLE_WIDTH, SAMPLE_HORIZON);
	context.fillStyle = "#f6c83b";
	context.beginPath();
	const sunX = (Date.now() / 10) % SAMPLE_WIDTH;
	context.arc(sunX, 250, 90, 0, 2 * Math.PI);
	context.fill();
	for (let stripe = 0; stripe * STRIPE_WIDTH < SAMPLE_WIDTH; stripe++) {
		context.fillStyle = stripe % 2 ? "#00703c" : "#0b7548";
		const stripeHeight = SAMPLE_HEIGHT - SAMPLE_HORIZON;
		context.fillRect(stripe * STRIPE_WIDTH, SAMPLE_HORIZON, STRIPE_WIDTH, stripeHeight);
	}
}

/** For a machine without a camera. */
function createSampleStream(): MediaStream {
	const canvas = document.createElement("canvas");
	canvas.width = SAMPLE_WIDTH;
	canvas.height = SAMPLE_HEIGHT;
	const context = canvas.getContext("2d");
	if (context) drawSampleFrame(context);
	const stream = canvas.captureStream(FRAMES_PER_SECOND);
	const timer = setInterval(() => {
		if (context) drawSampleFrame(context);
		if (stream.getTracks().every(({ readyState }) => readyState === "ended")) clearInterval(timer);
	}, 1000 / FRAMES_PER_SECOND);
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
		return createSampleStream();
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
export async function cropToZoom(picture: Blob, zoom: number): Promise<Blob> {
	const fullPicture = await createImageBitmap(picture);
	const width = Math.round(fullPicture.width / zoom);
	const height = Math.round(fullPicture.height / zoom);
	const canvas = new OffscreenCanvas(width, height);
	// The zoom shows the middle of the picture.
	const left = (width - fullPicture.width) / 2;
	const top = (height - fullPicture.height) / 2;
	canvas.getContext("2d")?.drawImage(fullPicture, left, top);
	fullPicture.close();
	return canvas.convertToBlob({ type: "image/jpeg", quality: 0.9 });
}

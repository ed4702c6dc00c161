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

/** The machine's camera, as sharp as it can. It rejects when the person says no. */
export async function openCamera(side: CameraSide): Promise<MediaStream> {
	try {
		return await navigator.mediaDevices.getUserMedia({
			video: {
				facingMode: side === "back" ? "environment" : "user",
				width: { ideal: 4032 },
				height: { ideal: 3024 },
			},
		});
	} catch (error) {
		if ((error as Error).name === "NotAllowedError") throw error;
		return drawnScene();
	}
}

import { useEffect, useImperativeHandle, useRef } from "react";
import { pictures } from "@/platform/pictures";
import { useLatest } from "@/utils/useLatest";
import { simulateStep } from "../outside";
import { cropToZoom, openCamera, takePicture } from "./stream";
import type { CameraDevice, CameraProblem, CameraViewProps } from "./types";

declare module "../outside" {
	interface Questions {
		"does the camera's picture start?": boolean;
	}
}

/** Browsers zoom by showing a part of the picture. */
const device: CameraDevice = {
	hasFlash: false,
	hasTorch: false,
	minZoom: 1,
	neutralZoom: 1,
	maxZoom: 5,
};

export function CameraView({ ref, side, zoom = 1, size, onReady, onProblem }: CameraViewProps) {
	const videoRef = useRef<HTMLVideoElement>(null);
	const latestOnProblem = useLatest(onProblem);

	useEffect(() => {
		let stream: MediaStream | undefined;
		let isCurrent = true;
		const close = () => {
			for (const track of stream?.getTracks() ?? []) track.stop();
		};
		const reportProblem = (problem: CameraProblem) => {
			if (isCurrent) latestOnProblem.current(problem);
		};
		const showStream = async (openedStream: MediaStream) => {
			stream = openedStream;
			try {
				await simulateStep(0.5, "does the camera's picture start?");
			} catch {
				close();
				reportProblem("missing");
				return;
			}
			if (isCurrent && videoRef.current) videoRef.current.srcObject = stream;
			else close();
		};
		openCamera(side, size.longestSide).then(showStream, () => reportProblem("denied"));
		return () => {
			isCurrent = false;
			close();
		};
	}, [side, size.longestSide]);

	useImperativeHandle(
		ref,
		() => ({
			async takePhoto() {
				if (!videoRef.current) throw new Error("The camera is closed");
				const [photo] = await Promise.all([takePicture(videoRef.current), simulateStep(0.3)]);
				const file = zoom > 1 ? await cropToZoom(photo, zoom) : photo;
				return pictures.prepare(
					{
						uri: URL.createObjectURL(file),
						file,
						type: file.type,
						fileName: `photo_${Date.now()}.jpg`,
					},
					size,
				);
			},
		}),
		[zoom, size],
	);
	const mirrorFactor = side === "front" ? -1 : 1;
	return (
		<video
			ref={videoRef}
			autoPlay
			playsInline
			muted
			aria-hidden
			onLoadedData={() => onReady(device)}
			style={{
				position: "absolute",
				width: "100%",
				height: "100%",
				objectFit: "cover",
				transform: `scale(${zoom * mirrorFactor}, ${zoom})`,
			}}
		/>
	);
}

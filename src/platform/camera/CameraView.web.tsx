import { useEffect, useImperativeHandle, useRef } from "react";
import { pictures } from "@/platform/pictures";
import { useLatest } from "@/utils/useLatest";
import { takeStep } from "../outside";
import { cutOut, openCamera, takePicture } from "./stream";
import type { CameraDevice, CameraViewProps } from "./types";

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
	const view = useRef<HTMLVideoElement>(null);
	const latest = useLatest(onProblem);

	useEffect(() => {
		let stream: MediaStream | undefined;
		let isWanted = true;
		const close = () => {
			for (const track of stream?.getTracks() ?? []) track.stop();
		};
		const start = async (opened: MediaStream) => {
			stream = opened;
			try {
				await takeStep(0.5, "does the camera's picture start?");
			} catch {
				close();
				if (isWanted) latest.current("missing");
				return;
			}
			if (!isWanted || !view.current) return close();
			view.current.srcObject = stream;
		};
		openCamera(side, size.longestSide).then(start, () => isWanted && latest.current("denied"));
		return () => {
			isWanted = false;
			close();
		};
	}, [side, size.longestSide]);

	useImperativeHandle(
		ref,
		() => ({
			async takePhoto() {
				if (!view.current) throw new Error("The camera is closed");
				const [whole] = await Promise.all([takePicture(view.current), takeStep(0.3)]);
				const file = zoom > 1 ? await cutOut(whole, zoom) : whole;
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
	const mirror = side === "front" ? -1 : 1;
	return (
		<video
			ref={view}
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
				transform: `scale(${zoom * mirror}, ${zoom})`,
			}}
		/>
	);
}

import { useEffect, useImperativeHandle, useRef } from "react";
import { pictures } from "@/platform/pictures";
import { useLatest } from "@/utils/useLatest";
import { fitInto } from "../pictures/types";
import { openCamera } from "./stream";
import type { CameraDevice, CameraViewProps } from "./types";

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
		openCamera(side).then(
			(opened) => {
				stream = opened;
				if (!isWanted || !view.current) return close();
				view.current.srcObject = stream;
			},
			() => isWanted && latest.current("denied"),
		);
		return () => {
			isWanted = false;
			close();
		};
	}, [side]);

	useImperativeHandle(
		ref,
		() => ({
			async takePhoto() {
				const video = view.current;
				if (!video?.videoWidth) throw new Error("The camera shows nothing yet");
				const part = { width: video.videoWidth / zoom, height: video.videoHeight / zoom };
				const { width, height } = fitInto(part, size.longestSide);
				const picture = await createImageBitmap(
					video,
					(video.videoWidth - part.width) / 2,
					(video.videoHeight - part.height) / 2,
					part.width,
					part.height,
					{ resizeWidth: width, resizeHeight: height },
				);
				const canvas = new OffscreenCanvas(width, height);
				canvas.getContext("bitmaprenderer")?.transferFromImageBitmap(picture);
				const file = await canvas.convertToBlob({ type: "image/jpeg", quality: 0.9 });
				return pictures.prepare(
					{
						uri: URL.createObjectURL(file),
						file,
						type: file.type,
						fileName: `photo_${Date.now()}.jpg`,
					},
					{},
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

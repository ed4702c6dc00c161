import { useEffect, useImperativeHandle, useMemo, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import {
	Camera,
	type CameraRef,
	CommonResolutions,
	useCameraDevice,
	usePhotoOutput,
} from "react-native-vision-camera";
import { useAppState } from "@/utils/appState";
import { recordError } from "@/utils/logging";
import { useLatest } from "@/utils/useLatest";
import { pictures } from "../pictures";
import type { CameraViewProps } from "./types";

export function CameraView({
	ref,
	side,
	zoom,
	isTorchOn,
	size,
	onReady,
	onProblem,
}: CameraViewProps) {
	const camera = useRef<CameraRef>(null);
	const device = useCameraDevice(side);
	const output = usePhotoOutput({
		// Many programs can't open an iPhone's default format.
		containerFormat: "jpeg",
		targetResolution: CommonResolutions.UHD_4_3,
		qualityPrioritization: size.longestSide ? "speed" : "balanced",
	});
	const latest = useLatest(onProblem);
	/** The camera whose preview is running. Until then a camera refuses torch and zoom. */
	const [running, setRunning] = useState<typeof device>();
	const isRunning = device !== undefined && running === device;
	const hasRun = useRef(false);

	/**
	 * In the background Android leaves camera and torch on for a while, and then disconnects them for good. So
	 * the app switches them off.
	 */
	const [isSeen, setIsSeen] = useState(true);
	useAppState((state) => {
		setIsSeen(state !== "background");
		// The torch only comes back on if its mode is set again.
		if (state === "background") setRunning(undefined);
	});

	useEffect(() => {
		if (device) return;
		// The list of cameras arrives shortly after mounting.
		const patience = setTimeout(() => latest.current("missing"), 2000);
		return () => clearTimeout(patience);
	}, [device]);

	const tellReady = () => {
		const controller = camera.current?.controller;
		if (!device || !controller) return;
		setRunning(device);
		hasRun.current = true;
		const { hasFlash, hasTorch, minZoom, maxZoom } = device;
		const neutralZoom = controller.zoom / controller.displayableZoomFactor;
		onReady({ hasFlash, hasTorch, minZoom, neutralZoom, maxZoom });
	};

	// Some phones don't report `onPreviewStarted` after a switch between cameras.
	const tellLate = useLatest(tellReady);
	useEffect(() => {
		if (!device || isRunning || !isSeen) return;
		const asking = setInterval(() => tellLate.current(), 1500);
		return () => clearInterval(asking);
	}, [device, isRunning, isSeen]);

	useImperativeHandle(
		ref,
		() => ({
			async takePhoto(settings) {
				const photo = await output.capturePhoto(settings, {});
				const isTurned = photo.orientation === "left" || photo.orientation === "right";
				const [width, height] = isTurned
					? [photo.height, photo.width]
					: [photo.width, photo.height];
				const path = await photo.saveToTemporaryFileAsync();
				// Otherwise every photo stays in memory.
				photo.dispose();
				return pictures.prepare(
					{
						uri: `file://${path}`,
						type: "image/jpeg",
						fileName: `photo_${Date.now()}.jpg`,
						width,
						height,
					},
					size,
				);
			},
			focus: async (point) => camera.current?.focusTo(point),
		}),
		[output, size],
	);
	const outputs = useMemo(() => [output], [output]);
	return device ? (
		<Camera
			ref={camera}
			style={StyleSheet.absoluteFill}
			device={device}
			outputs={outputs}
			isActive={isSeen}
			zoom={isRunning ? zoom : undefined}
			torchMode={isRunning && device.hasTorch ? (isTorchOn ? "on" : "off") : undefined}
			onPreviewStarted={tellReady}
			onError={(error) => {
				// Refused torch and zoom commands are reported here too; the preview goes on.
				if (hasRun.current) recordError(error);
				else onProblem("missing");
			}}
		/>
	) : null;
}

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
	const cameraRef = useRef<CameraRef>(null);
	const device = useCameraDevice(side);
	const photoOutput = usePhotoOutput({
		// Many programs can't open an iPhone's default format.
		containerFormat: "jpeg",
		targetResolution: CommonResolutions.UHD_4_3,
		qualityPrioritization: size.longestSide ? "speed" : "balanced",
	});
	const latestOnProblem = useLatest(onProblem);
	/** The camera whose preview is running. Until then a camera refuses torch and zoom. */
	const [runningDevice, setRunningDevice] = useState<typeof device>();
	const isRunning = device !== undefined && runningDevice === device;
	const hasRunRef = useRef(false);

	/**
	 * In the background Android leaves camera and torch on for a while, and then disconnects them for good. So
	 * the app switches them off.
	 */
	const [isAppVisible, setIsAppVisible] = useState(true);
	useAppState((state) => {
		setIsAppVisible(state !== "background");
		// The torch only comes back on if its mode is set again.
		if (state === "background") setRunningDevice(undefined);
	});

	useEffect(() => {
		if (device) return;
		// The list of cameras arrives shortly after mounting.
		const timer = setTimeout(() => latestOnProblem.current("missing"), 2000);
		return () => clearTimeout(timer);
	}, [device]);

	const reportReady = () => {
		const controller = cameraRef.current?.controller;
		if (!device || !controller) return;
		setRunningDevice(device);
		hasRunRef.current = true;
		const { hasFlash, hasTorch, minZoom, maxZoom } = device;
		const neutralZoom = controller.zoom / controller.displayableZoomFactor;
		onReady({ hasFlash, hasTorch, minZoom, neutralZoom, maxZoom });
	};

	// Some phones don't report `onPreviewStarted` after a switch between cameras.
	const latestReportReady = useLatest(reportReady);
	useEffect(() => {
		if (!device || isRunning || !isAppVisible) return;
		const timer = setInterval(() => latestReportReady.current(), 1500);
		return () => clearInterval(timer);
	}, [device, isRunning, isAppVisible]);

	useImperativeHandle(
		ref,
		() => ({
			async takePhoto(settings) {
				const photo = await photoOutput.capturePhoto(settings, {});
				const isSideways = photo.orientation === "left" || photo.orientation === "right";
				const [width, height] = isSideways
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
			focus: async (point) => cameraRef.current?.focusTo(point),
		}),
		[photoOutput, size],
	);
	const outputs = useMemo(() => [photoOutput], [photoOutput]);
	return device ? (
		<Camera
			ref={cameraRef}
			style={StyleSheet.absoluteFill}
			device={device}
			outputs={outputs}
			isActive={isAppVisible}
			zoom={isRunning ? zoom : undefined}
			torchMode={isRunning && device.hasTorch ? (isTorchOn ? "on" : "off") : undefined}
			onPreviewStarted={reportReady}
			onError={(error) => {
				// Refused torch and zoom commands are reported here too; the preview goes on.
				if (hasRunRef.current) recordError(error);
				else onProblem("missing");
			}}
		/>
	) : null;
}

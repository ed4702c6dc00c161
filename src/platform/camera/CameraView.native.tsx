import { useEffect, useImperativeHandle, useMemo, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import {
	Camera,
	type CameraPhotoOutput,
	type CameraRef,
	CommonResolutions,
	useCameraDevice,
	usePhotoOutput,
} from "react-native-vision-camera";
import { useAppState } from "@/utils/appState";
import { recordError } from "@/utils/logging";
import { useLatest } from "@/utils/useLatest";
import { pictures } from "../pictures";
import type { PictureSize } from "../pictures/types";
import type { CameraHandle, CameraViewProps } from "./types";

/** The list of cameras arrives shortly after mounting. */
const CAMERA_LIST_TIMEOUT_MS = 2000;
/** How often a camera is checked that hasn't reported its preview. */
const PREVIEW_CHECK_MS = 1500;

async function takePhoto(
	photoOutput: CameraPhotoOutput,
	settings: Parameters<CameraHandle["takePhoto"]>[0],
	size: PictureSize,
) {
	const photo = await photoOutput.capturePhoto(settings, {});
	const isSideways = photo.orientation === "left" || photo.orientation === "right";
	const width = isSideways ? photo.height : photo.width;
	const height = isSideways ? photo.width : photo.height;
	const path = await photo.saveToTemporaryFileAsync();
	// Otherwise every photo stays in memory.
	photo.dispose();
	const picture = {
		uri: `file://${path}`,
		type: "image/jpeg",
		fileName: `photo_${Date.now()}.jpg`,
		width,
		height,
	};
	return pictures.prepare(picture, size);
}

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
		const reportMissing = () => latestOnProblem.current("missing");
		const timer = setTimeout(reportMissing, CAMERA_LIST_TIMEOUT_MS);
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
		const timer = setInterval(() => latestReportReady.current(), PREVIEW_CHECK_MS);
		return () => clearInterval(timer);
	}, [device, isRunning, isAppVisible]);

	useImperativeHandle(
		ref,
		() => ({
			takePhoto: (settings) => takePhoto(photoOutput, settings, size),
			focus: async (point) => cameraRef.current?.focusTo(point),
		}),
		[photoOutput, size],
	);
	const outputs = useMemo(() => [photoOutput], [photoOutput]);
	const torchMode = isTorchOn ? "on" : "off";
	if (!device) return null;
	return (
		<Camera
			ref={cameraRef}
			style={StyleSheet.absoluteFill}
			device={device}
			outputs={outputs}
			isActive={isAppVisible}
			zoom={isRunning ? zoom : undefined}
			torchMode={isRunning && device.hasTorch ? torchMode : undefined}
			onPreviewStarted={reportReady}
			onError={(error) => {
				// Refused torch and zoom commands are reported here too; the preview goes on.
				if (hasRunRef.current) recordError(error);
				else onProblem("missing");
			}}
		/>
	);
}

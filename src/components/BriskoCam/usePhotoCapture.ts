import { type RefObject, useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { alerts } from "@/platform/alerts";
import type { CameraDevice, CameraHandle, FlashMode } from "@/platform/camera";
import { haptics } from "@/platform/haptics";
import { recordError } from "@/utils/logging";
import { messages } from "./messages";
import type { PhotoAsset } from "./types";

/** How long the picture goes dark, and the light is off. */
const TEMPORARY_FLAG_MS = 100;

/** Returns a flag that is true for a moment after each call of the function. */
function useTemporaryFlag(): [boolean, () => void] {
	const [isOn, setIsOn] = useState(false);
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
	useEffect(() => () => clearTimeout(timer.current), []);
	const start = () => {
		clearTimeout(timer.current);
		setIsOn(true);
		timer.current = setTimeout(() => setIsOn(false), TEMPORARY_FLAG_MS);
	};
	return [isOn, start];
}

interface PhotoCapture {
	cameraRef: RefObject<CameraHandle | null>;
	device?: CameraDevice;
	flashMode: FlashMode;
	onPhotoCaptured: (photo: PhotoAsset) => void;
	onCaptureFailed: () => void;
}

export function usePhotoCapture({
	cameraRef,
	device,
	flashMode,
	onPhotoCaptured,
	onCaptureFailed,
}: PhotoCapture) {
	const { formatMessage } = useIntl();
	const [showShutterEffect, startShutterEffect] = useTemporaryFlag();
	// Many phones turn the light off after a photo, and back on only after a new command.
	const [isTorchPaused, pauseTorch] = useTemporaryFlag();

	const [takePhoto, isCapturing] = useOneAtATime(async () => {
		if (!cameraRef.current) return;
		startShutterEffect();
		haptics.shutter();
		try {
			const photo = await cameraRef.current.takePhoto(device?.hasFlash ? { flashMode } : {});
			onPhotoCaptured(photo);
			pauseTorch();
		} catch (error) {
			recordError(error);
			onCaptureFailed();
			alerts.alert(formatMessage(messages.errorTitle), formatMessage(messages.captureFailed));
		}
	});
	const isTorchOn = flashMode === "on" && Boolean(device?.hasTorch);
	return {
		isCapturing,
		showShutterEffect,
		effectiveTorchOn: isTorchOn && !isTorchPaused,
		takePhoto,
	};
}

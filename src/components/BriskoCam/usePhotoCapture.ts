import { type RefObject, useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { alerts } from "@/platform/alerts";
import type { CameraDevice, CameraHandle, FlashMode } from "@/platform/camera";
import { haptics } from "@/platform/haptics";
import { recordError } from "@/utils/logging";
import { messages } from "./messages";
import type { PhotoAsset } from "./types";

/** How long the picture goes dark, in milliseconds. */
const SHUTTER = 100;

/** Returns a flag that is true for a moment after each call of the function. */
function useMoment(): [boolean, () => void] {
	const [isOn, setIsOn] = useState(false);
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
	useEffect(() => () => clearTimeout(timer.current), []);
	const start = () => {
		clearTimeout(timer.current);
		setIsOn(true);
		timer.current = setTimeout(() => setIsOn(false), SHUTTER);
	};
	return [isOn, start];
}

interface PhotoCapture {
	camera: RefObject<CameraHandle | null>;
	device?: CameraDevice;
	flashMode: FlashMode;
	onPhotoCaptured: (photo: PhotoAsset) => void;
	onCaptureFailed: () => void;
}

export function usePhotoCapture({
	camera,
	device,
	flashMode,
	onPhotoCaptured,
	onCaptureFailed,
}: PhotoCapture) {
	const { formatMessage } = useIntl();
	const [showShutterEffect, closeShutter] = useMoment();
	// Many phones turn the light off after a photo, and back on only after a new command.
	const [isTorchResting, restTorch] = useMoment();

	const [takePhoto, isCapturing] = useOneAtATime(async () => {
		if (!camera.current) return;
		closeShutter();
		haptics.shutter();
		try {
			onPhotoCaptured(await camera.current.takePhoto(device?.hasFlash ? { flashMode } : {}));
			restTorch();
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
		effectiveTorchOn: isTorchOn && !isTorchResting,
		takePhoto,
	};
}

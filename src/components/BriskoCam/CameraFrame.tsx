/*
 * Shows the live camera picture and lays the focus area, the edit button and the zoom buttons over
 * it. The zoom is kept here: pinches and zoom buttons both set `chosenZoom`, and until one of them
 * does, the device's neutral zoom applies. When a camera becomes ready, that choice is dropped
 * before the parent is told about the device. The edit button follows the photo count and hides
 * again after a fixed time.
 */
import { type RefObject, useEffect, useRef, useState } from "react";
import { type GestureResponderEvent, View } from "react-native";
import {
	type CameraDevice,
	type CameraHandle,
	type CameraProblem,
	type CameraSide,
	CameraView,
	type DeviceOrientation,
} from "@/platform/camera";
import type { PictureSize } from "@/platform/pictures";
import { buildThemedStyles } from "@/tessaline";
import { EditImageButton } from "./controls/EditImageButton";
import { FocusRing } from "./controls/FocusRing";
import { ZoomControls } from "./controls/ZoomControls";

/** How long the latest photo is offered for drawing. */
const EDIT_BUTTON_VISIBLE_MS = 3500;

interface CameraFrameProps {
	cameraRef: RefObject<CameraHandle | null>;
	cameraSide: CameraSide;
	device?: CameraDevice;
	size: PictureSize;
	deviceOrientation: DeviceOrientation;
	thumbnailUri?: string;
	capturedPhotosCount: number;
	enableTorch: boolean;
	onEditPhoto: () => void;
	onReady: (device: CameraDevice) => void;
	onProblem: (problem: CameraProblem) => void;
}

/** The camera's picture with its controls: focus, zoom, and the button to edit the latest photo. */
export function CameraFrame({
	cameraRef,
	cameraSide,
	device,
	size,
	deviceOrientation,
	thumbnailUri,
	capturedPhotosCount,
	enableTorch,
	onEditPhoto,
	onReady,
	onProblem,
}: CameraFrameProps) {
	const styles = useStyles();
	const [chosenZoom, setChosenZoom] = useState<number>();
	const zoom = chosenZoom ?? device?.neutralZoom;
	// Button zooms are set as they are, but a pinch can ask for any value, so it is clamped to the
	// device's range: with limits 1 to 8, a request for 12 gives 8. Without a device there is no
	// range, and pinches do nothing.
	const pinchHandlers = usePinchHandlers(zoom ?? 1, (newZoom) => {
		if (device) setChosenZoom(Math.max(device.minZoom, Math.min(newZoom, device.maxZoom)));
	});

	const [isEditButtonVisible, setIsEditButtonVisible] = useState(false);
	// When the count changes again within the time, the cleanup cancels the old timer, so it can't
	// hide the button early for the newer photo.
	useEffect(() => {
		setIsEditButtonVisible(capturedPhotosCount > 0);
		const timer = setTimeout(() => setIsEditButtonVisible(false), EDIT_BUTTON_VISIBLE_MS);
		return () => clearTimeout(timer);
	}, [capturedPhotosCount]);

	return (
		<View style={styles.frame} {...pinchHandlers}>
			<CameraView
				ref={cameraRef}
				side={cameraSide}
				zoom={zoom}
				size={size}
				isTorchOn={enableTorch}
				onProblem={onProblem}
				onReady={(readyDevice) => {
					// The other camera has different zoom factors.
					setChosenZoom(undefined);
					onReady(readyDevice);
				}}
			/>
			<FocusRing cameraRef={cameraRef} />
			<EditImageButton
				visible={isEditButtonVisible}
				thumbnailUri={thumbnailUri}
				onPress={() => {
					// Hides the button at once instead of waiting for the timer.
					setIsEditButtonVisible(false);
					onEditPhoto();
				}}
			/>
			{device && zoom ? (
				<ZoomControls
					zoom={zoom}
					limits={device}
					deviceOrientation={deviceOrientation}
					onZoom={setChosenZoom}
				/>
			) : null}
		</View>
	);
}

/** Pinch to zoom: the zoom grows with the distance between the fingers. */
function usePinchHandlers(zoom: number, onZoom: (zoom: number) => void) {
	// A ref, since the start must survive the renders that each zoom change causes.
	const pinchStart = useRef<{ distance: number; zoom: number }>(undefined);
	return {
		onTouchMove({ nativeEvent: { touches } }: GestureResponderEvent) {
			const [firstTouch, secondTouch] = touches;
			if (!firstTouch || !secondTouch) return;
			const distance = Math.hypot(
				firstTouch.pageX - secondTouch.pageX,
				firstTouch.pageY - secondTouch.pageY,
			);
			// Set only by the first move with two fingers. Later moves scale from this start, not
			// from the current zoom, or the growth would compound: from zoom 2 at distance 100,
			// distance 150 gives 3.
			pinchStart.current ??= { distance, zoom };
			onZoom(pinchStart.current.zoom * (distance / pinchStart.current.distance));
		},
		onTouchEnd() {
			// Lifting a finger ends the pinch, so the next one starts from the zoom reached by
			// then.
			pinchStart.current = undefined;
		},
	};
}

const useStyles = buildThemedStyles((tokens) => ({
	frame: {
		flex: 1,
		overflow: "hidden",
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface--background"],
		// Otherwise, a pinch would zoom the whole page in a browser.
		...({ touchAction: "none" } as object),
	},
}));

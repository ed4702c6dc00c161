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

/** How long the latest photo is offered for drawing, in milliseconds. */
const OFFERED = 3500;

interface CameraFrameProps {
	cameraRef: RefObject<CameraHandle | null>;
	side: CameraSide;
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
	side,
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
	const [chosenZoom, setZoom] = useState<number>();
	const zoom = chosenZoom ?? device?.neutralZoom;
	const pinch = usePinch(zoom ?? 1, (next) =>
		setZoom(device && Math.max(device.minZoom, Math.min(next, device.maxZoom))),
	);

	const [isOffered, setIsOffered] = useState(false);
	useEffect(() => {
		setIsOffered(capturedPhotosCount > 0);
		const timer = setTimeout(() => setIsOffered(false), OFFERED);
		return () => clearTimeout(timer);
	}, [capturedPhotosCount]);

	return (
		<View style={styles.frame} {...pinch}>
			<CameraView
				ref={cameraRef}
				side={side}
				zoom={zoom}
				size={size}
				isTorchOn={enableTorch}
				onProblem={onProblem}
				onReady={(found) => {
					// The other camera has different zoom factors.
					setZoom(undefined);
					onReady(found);
				}}
			/>
			<FocusRing cameraRef={cameraRef} />
			<EditImageButton
				visible={isOffered}
				thumbnailUri={thumbnailUri}
				onPress={() => {
					setIsOffered(false);
					onEditPhoto();
				}}
			/>
			{device && zoom ? (
				<ZoomControls
					zoom={zoom}
					limits={device}
					deviceOrientation={deviceOrientation}
					onZoom={setZoom}
				/>
			) : null}
		</View>
	);
}

/** Pinch to zoom: the zoom grows with the distance between the fingers. */
function usePinch(zoom: number, onZoom: (zoom: number) => void) {
	const start = useRef<{ distance: number; zoom: number }>(undefined);
	return {
		onTouchMove({ nativeEvent: { touches } }: GestureResponderEvent) {
			const [one, other] = touches;
			if (!one || !other) return;
			const distance = Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);
			start.current ??= { distance, zoom };
			onZoom(start.current.zoom * (distance / start.current.distance));
		},
		onTouchEnd() {
			start.current = undefined;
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

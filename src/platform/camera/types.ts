import type { Ref } from "react";
import type { LocalFile, PictureSize } from "../pictures/types";

export type CameraSide = "back" | "front";
export type FlashMode = "off" | "auto" | "on";
/** Why there is no preview: the user denied access, or the phone has no such camera. */
export type CameraProblem = "denied" | "missing";

/** What the camera can do. Zooms are its own factors; `neutralZoom` is the one that people call "1". */
export interface CameraDevice {
	hasFlash: boolean;
	hasTorch: boolean;
	minZoom: number;
	neutralZoom: number;
	maxZoom: number;
}

export interface CameraHandle {
	takePhoto(options: { flashMode?: FlashMode }): Promise<LocalFile>;
	/** Focuses on a point of the view. */
	focus?: (point: { x: number; y: number }) => Promise<void>;
}

export interface CameraViewProps {
	ref: Ref<CameraHandle>;
	side: CameraSide;
	zoom?: number;
	isTorchOn: boolean;
	/** The size of the photos. */
	size: PictureSize;
	onReady: (device: CameraDevice) => void;
	onProblem: (problem: CameraProblem) => void;
}

/** How the phone is held in relation to its screen: "portrait" if what the screen shows is upright. */
export type DeviceOrientation = "portrait" | "landscapeLeft" | "landscapeRight" | "unknown";

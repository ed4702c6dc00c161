export { CameraView } from "./CameraView";
export type {
	CameraDevice,
	CameraHandle,
	CameraProblem,
	CameraSide,
	DeviceOrientation,
	FlashMode,
} from "./types";
export { useDeviceOrientation } from "./useDeviceOrientation";

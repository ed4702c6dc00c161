import { useOrientation } from "react-native-vision-camera";
import type { DeviceOrientation } from "./types";

const orientations: Record<string, DeviceOrientation> = {
	up: "portrait",
	left: "landscapeLeft",
	right: "landscapeRight",
};

export const useDeviceOrientation = (): DeviceOrientation =>
	orientations[useOrientation("device") ?? ""] ?? "unknown";

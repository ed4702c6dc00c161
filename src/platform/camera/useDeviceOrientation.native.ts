import { Platform } from "react-native";
import { useOrientation } from "react-native-vision-camera";
import type { DeviceOrientation } from "./types";

const isAndroid = Platform.OS === "android";

/** The library names the side to which an iPhone's top edge points, but the side of an Android phone that is at the top. */
const orientations: Record<string, DeviceOrientation> = {
	up: "portrait",
	left: isAndroid ? "landscapeRight" : "landscapeLeft",
	right: isAndroid ? "landscapeLeft" : "landscapeRight",
};

export const useDeviceOrientation = (): DeviceOrientation =>
	orientations[useOrientation("device") ?? ""] ?? "unknown";

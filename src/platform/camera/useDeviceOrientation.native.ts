import { Platform } from "react-native";
import { useOrientation } from "react-native-vision-camera";
import type { DeviceOrientation } from "./types";

const isAndroid = Platform.OS === "android";

/**
 * The library's names in the order in which a clockwise turn passes them. It names the side to which an iPhone's top
 * edge points, but the side of an Android phone that is at the top.
 */
const directions = isAndroid ? ["up", "left", "down", "right"] : ["up", "right", "down", "left"];
const orientationsByQuarterTurn: DeviceOrientation[] = [
	"portrait",
	"landscapeRight",
	"unknown",
	"landscapeLeft",
];

export function useDeviceOrientation(): DeviceOrientation {
	const deviceIndex = directions.indexOf(useOrientation("device") ?? "");
	// Large screens of Android 16 rotate although the app locks them.
	const screenDirection = useOrientation(isAndroid ? "interface" : undefined) ?? "up";
	const turns = deviceIndex - directions.indexOf(screenDirection) + directions.length;
	return (deviceIndex >= 0 && orientationsByQuarterTurn[turns % directions.length]) || "unknown";
}

import { Platform } from "react-native";
import { useOrientation } from "react-native-vision-camera";
import type { DeviceOrientation } from "./types";

const isAndroid = Platform.OS === "android";

/**
 * The library's names in the order in which a clockwise turn passes them. It names the side to which an iPhone's top
 * edge points, but the side of an Android phone that is at the top.
 */
const directions = isAndroid ? ["up", "left", "down", "right"] : ["up", "right", "down", "left"];
/** By how many clockwise quarter turns the phone is ahead of its screen; `at` counts negative ones from the end. */
const orientationsByQuarterTurn: DeviceOrientation[] = [
	"portrait",
	"landscapeRight",
	"unknown",
	"landscapeLeft",
];

export function useDeviceOrientation(): DeviceOrientation {
	const deviceDirection = useOrientation("device");
	// Large screens of Android 16 rotate although the app locks them.
	const screenDirection = useOrientation(isAndroid ? "interface" : undefined) ?? "up";
	// A phone that lies flat has no direction.
	if (!deviceDirection) return "unknown";
	const quarterTurns = directions.indexOf(deviceDirection) - directions.indexOf(screenDirection);
	return orientationsByQuarterTurn.at(quarterTurns) ?? "unknown";
}

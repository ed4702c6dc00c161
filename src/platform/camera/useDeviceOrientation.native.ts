import { Platform } from "react-native";
import { useOrientation } from "react-native-vision-camera";
import type { DeviceOrientation } from "./types";

const isAndroid = Platform.OS === "android";

/**
 * The library's names in the order in which a clockwise turn passes them. It names the side to which an iPhone's top
 * edge points, but the side of an Android phone that is at the top.
 */
const sides = isAndroid ? ["up", "left", "down", "right"] : ["up", "right", "down", "left"];
const orientations: DeviceOrientation[] = [
	"portrait",
	"landscapeRight",
	"unknown",
	"landscapeLeft",
];

export function useDeviceOrientation(): DeviceOrientation {
	const device = sides.indexOf(useOrientation("device") ?? "");
	// Large screens of Android 16 rotate although the app locks them.
	const screen = useOrientation(isAndroid ? "interface" : undefined) ?? "up";
	const turns = device - sides.indexOf(screen) + sides.length;
	return (device >= 0 && orientations[turns % sides.length]) || "unknown";
}

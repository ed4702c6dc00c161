import type { DeviceOrientation } from "@/platform/camera";

const degrees: Partial<Record<DeviceOrientation, string>> = {
	landscapeLeft: "90deg",
	landscapeRight: "-90deg",
};

/** Rotates an element so that it is upright in the phone's current orientation. */
export const rotation = (orientation: DeviceOrientation = "unknown") => ({
	transform: [{ rotate: degrees[orientation] ?? "0deg" }],
});

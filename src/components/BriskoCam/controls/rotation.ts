import type { DeviceOrientation } from "@/platform/camera";

const degrees: Partial<Record<DeviceOrientation, string>> = {
	landscapeLeft: "90deg",
	landscapeRight: "-90deg",
};

/** Keeps what it is laid on upright for who holds the phone. */
export const rotation = (orientation: DeviceOrientation = "unknown") => ({
	transform: [{ rotate: degrees[orientation] ?? "0deg" }],
});

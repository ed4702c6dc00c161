import type { LocalFile } from "@/platform/pictures";

/** "small" and "large" are made smaller for the way to the service. */
export type ImageQuality = "original" | "large" | "small";

/** A photo of the app's own camera, as the phone's pickers hand theirs over. */
export type PhotoAsset = LocalFile;

export interface CameraOptions {
	/** The most photos that one session may hold. */
	maxLimit: number;
	imageQuality: ImageQuality;
	/** Names the feature that opened the camera. */
	telemetryTag: string;
}

import type { LocalFile } from "@/platform/pictures";

/** "small" and "large" pictures are resized before they are sent. */
export type ImageQuality = "original" | "large" | "small";

/** A photo from the app's own camera, in the same format as from the phone's pickers. */
export type PhotoAsset = LocalFile;

export interface CameraOptions {
	/** The most photos in one session. */
	maxLimit: number;
	imageQuality: ImageQuality;
	/** Names the feature that opened the camera. */
	telemetryTag: string;
}

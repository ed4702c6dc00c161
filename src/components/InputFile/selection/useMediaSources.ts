import {
	type ImageQuality,
	useBriskoCam,
	useMobileMultiImageCaptureSplit,
} from "@/components/BriskoCam";
import { files, type PickerResponse } from "@/platform/files";
import type { LocalFile } from "@/platform/pictures";
import { FileSource } from "@/providers/FileUpload";
import {
	checkAndRequestCameraPermissions,
	checkAndRequestGalleryPermissions,
} from "@/utils/permissions";
import { messages } from "../messages";
import { getGalleryMediaType, type MediaType } from "./sources";

export type MediaSource = Exclude<FileSource, FileSource.document>;

interface SourceSettings {
	/** Asks for the phone's permission if it isn't decided yet. */
	isPermitted: () => Promise<boolean>;
	deniedTitle: (typeof messages)["permissionFailedCamera" | "permissionFailedGallery"];
	capture: () => Promise<PickerResponse>;
}

export interface MediaSourceOptions {
	allowedTypes: readonly MediaType[];
	imageQuality: ImageQuality;
	telemetryTag: string;
	/** Called with the app's own camera's photos so far. */
	onPhotos?: (photos: LocalFile[]) => void;
}

/** How photos and videos are taken or chosen from each source: at most `limit` at once. */
export function useMediaSources(
	{ allowedTypes, imageQuality, telemetryTag, onPhotos }: MediaSourceOptions,
	limit: number,
): Record<MediaSource, SourceSettings> {
	const canTakeSeveral = useMobileMultiImageCaptureSplit();
	const { openCamera } = useBriskoCam();

	async function takePhotos(): Promise<PickerResponse> {
		if (!canTakeSeveral) return files.takeWithCamera("photo");
		const photos = await openCamera({ maxLimit: limit, imageQuality, telemetryTag, onPhotos });
		return photos?.length ? { assets: photos } : { didCancel: true };
	}
	const cameraPermission = {
		async isPermitted() {
			const permitted = await checkAndRequestCameraPermissions();
			return permitted.camera;
		},
		deniedTitle: messages.permissionFailedCamera,
	};
	return {
		[FileSource.camera]: { ...cameraPermission, capture: takePhotos },
		[FileSource.video]: { ...cameraPermission, capture: () => files.takeWithCamera("video") },
		[FileSource.gallery]: {
			async isPermitted() {
				const permitted = await checkAndRequestGalleryPermissions();
				return permitted.photoLibrary;
			},
			deniedTitle: messages.permissionFailedGallery,
			capture: () => files.chooseMedia(getGalleryMediaType(allowedTypes), limit),
		},
	};
}

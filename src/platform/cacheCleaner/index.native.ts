import { Directory, File, Paths } from "expo-file-system";
import { device } from "../device";
import { isCameraOpen } from "../files/cameraState";
import type { CacheCleaner } from "./types";

/** Where an iPhone keeps the body of an upload while it is being sent. */
const UPLOADS_FOLDER = "uploads";

/** Where the pickers and `files.share` put their copies. */
const FOLDERS_TO_CLEAR = [
	"ImagePicker",
	"ImageManipulator",
	"DocumentPicker",
	"VideoThumbnails",
	"Shared",
	UPLOADS_FOLDER,
];

/** The camera puts its photos among files that aren't the app's to delete, so they are recognised by name. */
const CAMERA_PHOTO_NAME = /^(VisionCamera_.+|[\dA-F-]{36}\.jpe?g)$/i;
const foldersWithCameraPhotos = () => [
	new Directory(Paths.cache),
	new Directory(Paths.document.uri.replace(/[^/]+\/?$/, "tmp/")),
];

const filesIn = (folder: Directory): File[] =>
	folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];

export const cacheCleaner: CacheCleaner = {
	async clear(isNeeded, changedBefore) {
		const result = { deletedCount: 0, totalSize: 0 };
		const removeIfOld = (file: File, cutoff: number) => {
			const changedAt = file.modificationTime ?? Date.now();
			if (changedAt >= cutoff || isNeeded(file.name)) return;
			const { size } = file;
			file.delete();
			result.deletedCount++;
			result.totalSize += size ?? 0;
		};
		for (const name of FOLDERS_TO_CLEAR) {
			// A photo may wait here that was taken while Android had ended the app.
			if (name === "ImagePicker" && isCameraOpen()) continue;
			// Uploads of this run may still be on their way.
			const cutoff = name === UPLOADS_FOLDER ? device.startedAt() : changedBefore;
			for (const file of filesIn(new Directory(Paths.cache, name))) removeIfOld(file, cutoff);
		}
		const photos = foldersWithCameraPhotos()
			.flatMap(filesIn)
			.filter(({ name }) => CAMERA_PHOTO_NAME.test(name));
		for (const photo of photos) removeIfOld(photo, changedBefore);
		return result;
	},
};

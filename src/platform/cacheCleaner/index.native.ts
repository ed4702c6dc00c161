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
	folder.exists ? folder.list().filter((one) => one instanceof File) : [];

export const cacheCleaner: CacheCleaner = {
	async clear(isNeeded, before) {
		const result = { deletedCount: 0, totalSize: 0 };
		const remove = (file: File, changedBefore: number) => {
			if (isNeeded(file.name) || (file.modificationTime ?? Date.now()) >= changedBefore) return;
			const { size } = file;
			file.delete();
			result.deletedCount++;
			result.totalSize += size ?? 0;
		};
		for (const name of FOLDERS_TO_CLEAR) {
			// A photo may wait here that was taken while Android had ended the app.
			if (name === "ImagePicker" && isCameraOpen()) continue;
			const changedBefore = name === UPLOADS_FOLDER ? device.startedAt() : before;
			for (const file of filesIn(new Directory(Paths.cache, name))) remove(file, changedBefore);
		}
		for (const folder of foldersWithCameraPhotos())
			for (const file of filesIn(folder))
				if (CAMERA_PHOTO_NAME.test(file.name)) remove(file, before);
		return result;
	},
};

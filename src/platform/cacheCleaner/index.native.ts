import { Directory, File, Paths } from "expo-file-system";
import { device } from "../device";
import { isCameraOpen } from "../files/openCamera";
import type { CacheCleaner } from "./types";

/** Where an iPhone keeps the body of an upload while it is being sent. */
const UPLOADS = "uploads";

/** Where the pickers and `files.share` put their copies. */
const FOLDERS = [
	"ImagePicker",
	"ImageManipulator",
	"DocumentPicker",
	"VideoThumbnails",
	"Shared",
	UPLOADS,
];

/** The camera puts its photos among files that aren't the app's to delete, so they are recognised by name. */
const OF_CAMERA = /^(VisionCamera_.+|[\dA-F-]{36}\.jpe?g)$/i;
const besideOthers = () => [
	new Directory(Paths.cache),
	new Directory(Paths.document.uri.replace(/[^/]+\/?$/, "tmp/")),
];

const filesIn = (folder: Directory): File[] =>
	folder.exists ? folder.list().filter((one) => one instanceof File) : [];

export const cacheCleaner: CacheCleaner = {
	async clear(isNeeded, before) {
		const cleared = { deletedCount: 0, totalSize: 0 };
		const remove = (file: File, limit: number) => {
			if (isNeeded(file.name) || (file.modificationTime ?? Date.now()) >= limit) return;
			const { size } = file;
			file.delete();
			cleared.deletedCount++;
			cleared.totalSize += size ?? 0;
		};
		for (const name of FOLDERS) {
			// A photo may wait here that was taken while Android had ended the app.
			if (name === "ImagePicker" && isCameraOpen()) continue;
			const limit = name === UPLOADS ? device.startedAt() : before;
			for (const file of filesIn(new Directory(Paths.cache, name))) remove(file, limit);
		}
		for (const folder of besideOthers())
			for (const file of filesIn(folder)) if (OF_CAMERA.test(file.name)) remove(file, before);
		return cleared;
	},
};

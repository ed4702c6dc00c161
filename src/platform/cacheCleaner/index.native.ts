import { Directory, File, Paths } from "expo-file-system";
import { device } from "../device";
import { isCameraOpen } from "../files/openCamera";
import type { CacheCleaner } from "./types";

/** An iPhone writes the whole body of an upload there, and goes on reading it. */
const UPLOADS = "uploads";

/** Where the phone's own libraries and `files.share` put their copies. */
const FOLDERS = [
	"ImagePicker",
	"ImageManipulator",
	"DocumentPicker",
	"VideoThumbnails",
	"Shared",
	UPLOADS,
];

/** The camera's photos lie beside what isn't the app's to delete: on an Android in the cache itself. */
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
			// What the camera took while the phone ended the app is still to be kept.
			if (name === "ImagePicker" && isCameraOpen()) continue;
			const limit = name === UPLOADS ? device.startedAt() : before;
			for (const file of filesIn(new Directory(Paths.cache, name))) remove(file, limit);
		}
		for (const folder of besideOthers())
			for (const file of filesIn(folder)) if (OF_CAMERA.test(file.name)) remove(file, before);
		return cleared;
	},
};

import { Directory, File, Paths } from "expo-file-system";
import { device } from "../device";
import type { CacheCleaner } from "./types";

export const cacheCleaner: CacheCleaner = {
	async clearImagePickerTempFiles(isNeeded) {
		const folder = new Directory(Paths.cache, "ImagePicker");
		const cleared = { deletedCount: 0, totalSize: 0 };
		for (const file of folder.exists ? folder.list() : []) {
			if (!(file instanceof File) || isNeeded(file.name)) continue;
			if ((file.modificationTime ?? Date.now()) >= device.startedAt()) continue;
			const { size } = file;
			file.delete();
			cleared.deletedCount++;
			cleared.totalSize += size ?? 0;
		}
		return cleared;
	},
};

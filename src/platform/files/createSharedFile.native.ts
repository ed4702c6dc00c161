import { Directory, File, Paths } from "expo-file-system";

/** Shared files have a folder of their own, which is emptied later. */
export function createSharedFile(name: string): File {
	const folder = new Directory(Paths.cache, "Shared");
	folder.create({ intermediates: true, idempotent: true });
	return new File(folder, name);
}

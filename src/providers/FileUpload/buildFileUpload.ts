import { randomUUID } from "@/platform/uuid";
import { StatusCode } from "@/tessaline";
import type { FileUpload, FormOrigin, ManagedFile, SourceFile } from "./types";

/** Removes the path from a file's name, so that it can't point to another folder: "../../app.db" becomes "app.db". */
export const baseName = (name: string): string =>
	// biome-ignore lint/suspicious/noControlCharactersInRegex: removes them from file names
	name.replace(/^.*[/\\]/s, "").replace(/[\u0000-\u001f\u007f]/g, "");

export function buildFileUpload(
	{ name, type, size, uri = "", dimension, thumbnailUri }: Partial<SourceFile>,
	batchId: string,
	batchCount: number,
	uuid: string = randomUUID(),
): FileUpload {
	return {
		uuid,
		name: baseName(name ?? "") || baseName(uri) || randomUUID(),
		type: type ?? "",
		size: size ?? 0,
		progress: 0,
		status: StatusCode.Pending,
		sourcePath: uri,
		...(thumbnailUri && { thumbnailUrl: thumbnailUri }),
		dimension,
		batchContext: { batchId, batchCount },
		cancel: () => undefined,
	};
}

/** Creates the queue's entries for files that were picked together. */
export function buildManagedFiles(
	sourceFiles: readonly SourceFile[],
	origin?: FormOrigin,
): ManagedFile[] {
	const batchId = randomUUID();
	const now = Date.now();
	return sourceFiles.map((sourceFile, index) => ({
		sourceFile,
		fileUpload: buildFileUpload(sourceFile, batchId, sourceFiles.length),
		// Different for each file, since it determines the order.
		timeAdded: new Date(now + index).toISOString(),
		origin,
	}));
}

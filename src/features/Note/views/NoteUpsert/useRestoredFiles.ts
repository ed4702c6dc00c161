import { useEffect, useRef } from "react";
import { files } from "@/platform/files";
import { type FileUpload, StatusCode } from "@/providers/FileUpload";
import { useLatest } from "@/utils/useLatest";
import type { AddedFile } from "../../utils/replacedFiles";

/**
 * Files that come back with a draft: those that had arrived stay, the others have nobody any more who
 * would send them. Where the phone's own copy is gone, the service's shows.
 */
export function useRestoredFiles(
	added: readonly AddedFile[],
	change: (update: (all: AddedFile[]) => AddedFile[]) => void,
) {
	const known = useRef(new Set<string>());
	const latest = useLatest(change);

	useEffect(() => {
		const restored = added.filter(({ uuid }) => !known.current.has(uuid));
		if (!restored.length) return;
		for (const { uuid } of restored) known.current.add(uuid);
		const lost = restored
			.filter(({ status }) => status !== StatusCode.Completed)
			.map(({ uuid }) => uuid);
		if (lost.length) latest.current((all) => all.filter(({ uuid }) => !lost.includes(uuid)));
		for (const { uuid, sourcePath, uploadUrl = "" } of restored)
			void files.exists(sourcePath).then((isThere) => {
				if (isThere) return;
				latest.current((all) =>
					all.map((file) =>
						file.uuid === uuid ? { ...file, sourcePath: uploadUrl, thumbnailUrl: uploadUrl } : file,
					),
				);
			});
	}, [added]);

	return { knowFile: ({ uuid }: FileUpload) => void known.current.add(uuid) };
}

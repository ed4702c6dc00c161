import { lazy, Suspense, useSyncExternalStore } from "react";
import { shownFile } from "@/platform/files";

const FileLayer = lazy(async () => ({ default: (await import("./FileLayer")).FileLayer }));

/** Stands once in the app, and shows the file that somebody wants to look at. */
export function FileViewer() {
	const file = useSyncExternalStore(shownFile.subscribe, shownFile.get);
	if (!file) return null;
	return (
		<Suspense>
			<FileLayer key={file.uri} file={file} onClose={shownFile.close} />
		</Suspense>
	);
}

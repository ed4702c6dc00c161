import { lazy, Suspense, useSyncExternalStore } from "react";
import { shownFile } from "@/platform/files";

const FileLayer = lazy(async () => ({ default: (await import("./FileLayer")).FileLayer }));

/** Mounted once in the app. Shows the file that the user has opened. */
export function FileViewer() {
	const file = useSyncExternalStore(shownFile.subscribe, shownFile.get);
	if (!file) return null;
	return (
		<Suspense>
			<FileLayer key={file.uri} file={file} onClose={shownFile.close} />
		</Suspense>
	);
}

import { lazy, Suspense, useContext, useEffect, useSyncExternalStore } from "react";
import { viewedFile } from "@/platform/files";
import { SessionContext } from "@/providers/Session";

const FileLayer = lazy(async () => ({ default: (await import("./FileLayer")).FileLayer }));

/** Mounted once in the app. Shows the file that the user has opened. */
export function FileViewer() {
	const file = useSyncExternalStore(viewedFile.subscribe, viewedFile.get);
	const { userId } = useContext(SessionContext).session ?? {};
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs when the user changes
	useEffect(() => viewedFile.close, [userId]);
	if (!file) return null;
	return (
		<Suspense>
			<FileLayer key={file.uri} file={file} onClose={viewedFile.close} />
		</Suspense>
	);
}

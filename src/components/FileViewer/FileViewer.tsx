import { lazy, Suspense, useContext, useEffect, useSyncExternalStore } from "react";
import { shownFile } from "@/platform/files";
import { SessionContext } from "@/providers/Session";

const FileLayer = lazy(async () => ({ default: (await import("./FileLayer")).FileLayer }));

/** Mounted once in the app. Shows the file that the user has opened. */
export function FileViewer() {
	const file = useSyncExternalStore(shownFile.subscribe, shownFile.get);
	const { userId } = useContext(SessionContext).session ?? {};
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs when the user changes
	useEffect(() => shownFile.close, [userId]);
	if (!file) return null;
	return (
		<Suspense>
			<FileLayer key={file.uri} file={file} onClose={shownFile.close} />
		</Suspense>
	);
}

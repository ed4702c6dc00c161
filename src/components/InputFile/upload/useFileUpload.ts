import { useEffect, useState } from "react";
import { skip } from "rxjs";
import type { GetUploadParams } from "@/providers/FileUpload";
import { online } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { createUploadQueue, type UploadCallbacks } from "./createUploadQueue";

interface FileUploadOptions {
	getUploadParams: GetUploadParams;
	callbacks: UploadCallbacks;
}

/**
 * The uploads of one screen. They go on when it closes, and are still told to it; what loses its
 * connection goes again only while it is open.
 */
export function useFileUpload(options: FileUploadOptions) {
	const latest = useLatest(options);
	const [queue] = useState(() =>
		createUploadQueue({
			getUploadParams: () => latest.current.getUploadParams,
			callbacks: () => latest.current.callbacks,
		}),
	);
	useEffect(() => {
		const returns = online.pipe(skip(1)).subscribe((isOnline) => isOnline && queue.resume());
		return () => returns.unsubscribe();
	}, [queue]);
	return queue;
}

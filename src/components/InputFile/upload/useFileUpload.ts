import { useEffect, useState } from "react";
import { skip } from "rxjs";
import {
	createUploadQueue,
	type FileUpload,
	type GetUploadParams,
	type UploadCallbacks,
} from "@/providers/FileUpload";
import { online } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

interface FileUploadOptions {
	getUploadParams: GetUploadParams;
	confirmUpload?: (upload: FileUpload) => Promise<Partial<FileUpload>>;
	callbacks: UploadCallbacks;
	/** The line has gone under a file, which goes on by itself. An iPhone shows it as before. */
	onWait: () => void;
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
			confirm: () => latest.current.confirmUpload,
			callbacks: () => latest.current.callbacks,
		}),
	);
	useEffect(() => {
		const returns = online.pipe(skip(1)).subscribe((isOnline) => {
			if (isOnline) queue.resume();
			else if (queue.isBusy()) latest.current.onWait();
		});
		return () => returns.unsubscribe();
	}, [queue]);
	return queue;
}

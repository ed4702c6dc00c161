import { useEffect, useState } from "react";
import { skip } from "rxjs";
import {
	createUploadQueue,
	type FileUpload,
	type GetUploadParams,
	type UploadCallbacks,
} from "@/providers/FileUpload";
import { isDeviceOnline, online } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

/** Between two goes at files that found no way to the storage though the phone has a connection. */
const RESUME_PAUSE = 30_000;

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
		// A phone that has a line may still reach nobody, until somebody has signed in to the hotel's network.
		const goes = setInterval(() => isDeviceOnline() && queue.sendLost(), RESUME_PAUSE);
		return () => {
			returns.unsubscribe();
			clearInterval(goes);
		};
	}, [queue]);
	return queue;
}

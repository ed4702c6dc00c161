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

/** The interval for retrying uploads that don't reach the storage although the phone is connected. */
const RESUME_PAUSE = 30_000;

interface FileUploadOptions {
	getUploadParams: GetUploadParams;
	confirmUpload?: (upload: FileUpload) => Promise<Partial<FileUpload>>;
	callbacks: UploadCallbacks;
	/** Called when an upload loses its connection. It continues by itself; an iPhone's progress shows no change. */
	onWait: () => void;
}

/**
 * The uploads of one screen. They continue after it closes, and still call its callbacks. Those that lose the
 * connection are retried only while the screen is open.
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
		// A connected phone may still reach nothing, e.g. until the user has signed in to a hotel's network.
		const goes = setInterval(() => isDeviceOnline() && queue.sendLost(), RESUME_PAUSE);
		return () => {
			returns.unsubscribe();
			clearInterval(goes);
		};
	}, [queue]);
	return queue;
}

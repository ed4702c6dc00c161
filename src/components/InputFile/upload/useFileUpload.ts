import { useEffect, useRef, useState } from "react";
import { skip } from "rxjs";
import {
	createUploadQueue,
	type FileUpload,
	type GetUploadParams,
	type UploadCallbacks,
} from "@/providers/FileUpload";
import { isDeviceOnline, onlineStatus } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";

/** The interval for retrying uploads that don't reach the storage although the phone is connected. */
const RESUME_PAUSE = 30_000;

interface FileUploadOptions {
	getUploadParams: GetUploadParams;
	confirmUpload?: (upload: FileUpload) => Promise<Partial<FileUpload>>;
	callbacks: UploadCallbacks;
	/**
	 * Called when uploads of the open screen lose their connection. They continue by themselves, but until then their
	 * progress stands still.
	 */
	onWait: () => void;
}

/**
 * The uploads of one screen. They continue after it closes, and still call its callbacks. Those that lose the
 * connection are retried only while the screen is open.
 */
export function useFileUpload(options: FileUploadOptions) {
	const latest = useLatest(options);
	const isOpen = useRef(false);
	/** The batches whose user knows already that they wait. */
	const told = useRef(new Set<string>());
	const onUploadWaiting = (upload: FileUpload) => {
		latest.current.callbacks.onUploadWaiting?.(upload);
		const { batchId } = upload.batchContext;
		if (!isOpen.current || !isDeviceOnline() || told.current.has(batchId)) return;
		told.current.add(batchId);
		latest.current.onWait();
	};
	const [queue] = useState(() =>
		createUploadQueue({
			getUploadParams: () => latest.current.getUploadParams,
			confirm: () => latest.current.confirmUpload,
			callbacks: () => ({ ...latest.current.callbacks, onUploadWaiting }),
		}),
	);
	useEffect(() => {
		isOpen.current = true;
		const returns = onlineStatus.pipe(skip(1)).subscribe((isOnline) => {
			if (isOnline) queue.resume();
			else if (queue.isBusy()) latest.current.onWait();
		});
		// A connected phone may still reach nothing, e.g. until the user has signed in to a hotel's network.
		const goes = setInterval(() => isDeviceOnline() && queue.sendLost(), RESUME_PAUSE);
		return () => {
			isOpen.current = false;
			returns.unsubscribe();
			clearInterval(goes);
		};
	}, [queue]);
	return queue;
}

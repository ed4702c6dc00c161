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

/** For uploads that don't reach the storage although the phone is connected. */
const RETRY_INTERVAL_MS = 30_000;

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
	const latestOptions = useLatest(options);
	const isOpen = useRef(false);
	/** The batches whose user knows already that they wait. */
	const announcedBatchIds = useRef(new Set<string>());
	const onUploadPostponed = (upload: FileUpload) => {
		latestOptions.current.callbacks.onUploadPostponed?.(upload);
		const { batchId } = upload.batchContext;
		const isAnnounced = announcedBatchIds.current.has(batchId);
		if (!isOpen.current || !isDeviceOnline() || isAnnounced) return;
		announcedBatchIds.current.add(batchId);
		latestOptions.current.onWait();
	};
	const [queue] = useState(() =>
		createUploadQueue({
			getUploadParams: () => latestOptions.current.getUploadParams,
			confirm: () => latestOptions.current.confirmUpload,
			callbacks: () => ({ ...latestOptions.current.callbacks, onUploadPostponed }),
		}),
	);
	useEffect(() => {
		isOpen.current = true;
		const onlineSubscription = onlineStatus.pipe(skip(1)).subscribe((isOnline) => {
			if (isOnline) queue.resume();
			else if (queue.isBusy()) latestOptions.current.onWait();
		});
		// A connected phone may still reach nothing, e.g. until the user has signed in to a hotel's network.
		const retryTimer = setInterval(() => {
			if (isDeviceOnline()) queue.sendPostponed();
		}, RETRY_INTERVAL_MS);
		return () => {
			isOpen.current = false;
			onlineSubscription.unsubscribe();
			clearInterval(retryTimer);
		};
	}, [queue]);
	return queue;
}

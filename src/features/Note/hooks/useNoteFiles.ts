import type { AddedFile } from "@/components/InputFile";
import { UploadDestinationsEnum } from "@/graphql/enums";
import {
	type FileUpload,
	isInUploadList,
	StatusCode,
	useFileUploadManagerRef,
} from "@/providers/FileUpload";

/** A new note is saved before its files are uploaded. The app's queue then has them, even after a restart. */
export function useNoteFiles() {
	const manager = useFileUploadManagerRef();
	return {
		/** Uploads that are running stay with the form's own queue, so that they needn't begin again. */
		uploadInBackground(files: readonly AddedFile[]): void {
			const timeAdded = new Date().toISOString();
			const managedFiles = files.map((file) => {
				const { name, type, size, dimension, sourcePath: uri, cancel, errorMessage } = file;
				// An upload of a restored draft can't be cancelled until it has begun again.
				const isRunning = Boolean(cancel) && !errorMessage;
				if (!isRunning) cancel?.();
				return {
					sourceFile: { uri, name, type, size, dimension },
					fileUpload: { ...file, status: isRunning ? StatusCode.InProgress : StatusCode.Pending },
					timeAdded,
					isNeeded: true,
					destination: UploadDestinationsEnum.UPLOADS,
				};
			});
			manager.send({ type: "ADD_FILES", files: managedFiles });
		},
		/** Call this when an upload of the form's own queue has ended. */
		updateQueuedUpload({ uuid: uploadId, progress, status, uploadUrl, cancel }: FileUpload): void {
			if (!isInUploadList(manager, uploadId)) return;
			if (progress === 1)
				return manager.send({
					type: "WORKER_UPLOAD_SUCCEEDED",
					uploadId,
					change: { progress, status, uploadUrl },
				});
			cancel();
			manager.send({ type: "RETRY_UPLOAD", uploadId });
		},
	};
}

import { useRef } from "react";
import { useIntl } from "react-intl";
import type { LocalFile } from "@/platform/pictures";
import { randomUUID } from "@/platform/uuid";
import {
	buildFileUpload,
	type FileUpload,
	StatusCode,
	type UploadCallbacks,
	type UploadItem,
} from "@/providers/FileUpload";
import { showToast } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import type { InputFileProps } from "../InputFile";
import { messages } from "../messages";
import { buildSourceFile } from "../selection/pickedFiles";
import { useFileUpload } from "./useFileUpload";

type InputUploadOptions = UploadCallbacks &
	Pick<
		InputFileProps,
		| "getUploadParams"
		| "confirmUpload"
		| "validations"
		| "onFileSelected"
		| "onInputError"
		| "onBatchComplete"
	>;

/** Checks and uploads the files of an `InputFile`. */
export function useInputUploads({
	getUploadParams,
	confirmUpload,
	validations,
	onFileSelected,
	onInputError,
	onBatchComplete,
	...uploadCallbacks
}: InputUploadOptions) {
	const { formatMessage } = useIntl();
	/** The finished uploads of each batch of annotated images. */
	const annotatedBatches = useRef(new Map<string, FileUpload[]>());
	/** Failed uploads count too: they also report completion, before their error. */
	const reportCompletedBatch = (upload: FileUpload) => {
		const { batchId, batchCount } = upload.batchContext;
		const finishedUploads = annotatedBatches.current.get(batchId);
		if (!finishedUploads) return;
		finishedUploads.push(upload);
		if (finishedUploads.length < batchCount) return;
		annotatedBatches.current.delete(batchId);
		onBatchComplete?.(finishedUploads);
	};
	const { uploadFiles, stop } = useFileUpload({
		getUploadParams,
		confirmUpload,
		// `bottomTabsVisible` also leaves room for the form's "Save".
		onWait: () =>
			showToast({ message: formatMessage(messages.waitingForLine), bottomTabsVisible: true }),
		callbacks: {
			...uploadCallbacks,
			onUploadComplete(upload) {
				uploadCallbacks.onUploadComplete?.(upload);
				reportCompletedBatch(upload);
			},
		},
	});

	const latestProps = useLatest({ validations, onInputError });

	/** Browsers ignore the limit on selected files. */
	function limitFileCount(items: UploadItem[]): UploadItem[] {
		const { maxFiles } = latestProps.current.validations ?? {};
		if (!maxFiles || items.length <= maxFiles.count) return items;
		latestProps.current.onInputError?.(
			maxFiles.customErrorMessage ?? formatMessage(messages.maxFileCountWarning),
		);
		return items.slice(0, Math.max(0, maxFiles.count));
	}

	function createUploadItems(localFiles: readonly LocalFile[], batchId: string): UploadItem[] {
		return localFiles.map((localFile) => {
			const sourceFile = buildSourceFile(localFile);
			const fileUpload = buildFileUpload(sourceFile, batchId, localFiles.length);
			fileUpload.cancel = () => stop(fileUpload.uuid);
			return { sourceFile, fileUpload };
		});
	}

	function startUploads(items: readonly UploadItem[]): void {
		for (const { fileUpload } of items) onFileSelected?.(fileUpload);
		uploadFiles(items);
	}

	function uploadSelectedFiles(selectedFiles: readonly LocalFile[]): void {
		const items = createUploadItems(selectedFiles, randomUUID());
		const validItems = items.filter(
			({ fileUpload }) => latestProps.current.validations?.validateFile?.(fileUpload) !== false,
		);
		startUploads(limitFileCount(validItems));
	}

	function uploadAnnotatedImages(images: readonly LocalFile[]): void {
		const batchId = randomUUID();
		annotatedBatches.current.set(batchId, []);
		startUploads(createUploadItems(images, batchId));
	}

	/** The same upload from its beginning. */
	function renewUpload({ sourceFile, fileUpload }: UploadItem): UploadItem {
		// An earlier attempt may still be waiting for a connection, on a screen that has closed.
		fileUpload.cancel?.();
		const cancel = () => stop(fileUpload.uuid);
		cancel();
		return {
			sourceFile,
			fileUpload: {
				...fileUpload,
				cancel,
				progress: 0,
				status: StatusCode.Pending,
				errorMessage: undefined,
			},
		};
	}

	function uploadRestoredFiles(restoredFiles: readonly UploadItem[]): void {
		const items = restoredFiles.map(renewUpload);
		for (const { fileUpload } of items) uploadCallbacks.onUploadPostponed?.(fileUpload);
		uploadFiles(items);
	}

	return { uploadSelectedFiles, uploadAnnotatedImages, uploadRestoredFiles };
}

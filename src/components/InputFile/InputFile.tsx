import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import type { LocalFile } from "@/platform/pictures";
import { randomUUID } from "@/platform/uuid";
import {
	buildFileUpload,
	FileSource,
	type FileUpload,
	type GetUploadParams,
	StatusCode,
	type UploadCallbacks,
	type UploadItem,
} from "@/providers/FileUpload";
import { showToast } from "@/tessaline";
import { isDeviceOnline } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { AttachButton, type AttachButtonProps } from "./AttachButton";
import { useChoosing } from "./choosing";
import { messages } from "./messages";
import { buildSourceFile } from "./selection/pickedFiles";
import type { MediaType } from "./selection/sources";
import { useCameraDraft } from "./selection/useCameraDraft";
import { useMediaSelection } from "./selection/useMediaSelection";
import { useFileUpload } from "./upload/useFileUpload";
import { useCanAttach, type Validations } from "./useCanAttach";

export interface InputFileProps extends AttachButtonProps, UploadCallbacks {
	allowedTypes?: readonly MediaType[];
	imageQuality?: "original" | "large" | "small";
	getUploadParams: GetUploadParams;
	/** Resolves with what the service adds once the file is uploaded, such as its id. */
	confirmUpload?: (upload: FileUpload) => Promise<Partial<FileUpload>>;
	validations?: Validations & {
		/** Returns false to refuse the file. */
		validateFile?: (upload: FileUpload) => boolean;
	};
	/** Called for each accepted file, before its upload starts. */
	onFileSelected?: (upload: FileUpload) => void;
	onInputError?: (text: string) => void;
	/** Tells the inputs of one form apart. */
	name?: string;
	/** The form can be saved offline, and its files wait. */
	worksOffline?: boolean;
	/** Opens the camera once, when the button is first mounted. */
	autoOpenCamera?: boolean;
	/** Each new list is uploaded as a separate batch. */
	annotatedImages?: readonly LocalFile[];
	/** Files of a draft whose uploads were interrupted when the app ended. Each new list is uploaded again. */
	restoredFiles?: readonly UploadItem[];
	/** Called when all annotated images of a batch are done. */
	onBatchComplete?: (uploads: FileUpload[]) => void;
	telemetryTag?: string;
	/** Called before files are selected, and after they were prepared. */
	onSelectionBegin?: () => void;
	onSelectionEnd?: () => void;
	/** Hides the button, since a file has taken its place. The uploads go on. */
	isHidden?: boolean;
}

interface Batch {
	total: number;
	done: number;
	files: FileUpload[];
	isAnnotated: boolean;
}

export const allTypes: readonly MediaType[] = ["images", "videos", "documents"];
const none: readonly never[] = [];

/** The button that attaches files. The user takes or selects them, and they are uploaded at once. */
export function InputFile({
	allowedTypes = allTypes,
	imageQuality = "original",
	getUploadParams,
	confirmUpload,
	validations,
	onFileSelected,
	onUploadWaiting,
	onUploadStart,
	onUploadProgress,
	onUploadComplete,
	onUploadError,
	onInputError,
	name,
	worksOffline = false,
	autoOpenCamera = false,
	annotatedImages = none,
	restoredFiles = none,
	onBatchComplete,
	telemetryTag = "unknown",
	onSelectionBegin,
	onSelectionEnd,
	isHidden = false,
	...button
}: InputFileProps) {
	const { formatMessage } = useIntl();
	const { isChoosing, choose } = useChoosing({ onSelectionBegin, onSelectionEnd });
	const canAttach = useCanAttach(validations, onInputError);
	const cameraDraft = useCameraDraft((photos, count) => {
		if (count) onInputError?.(formatMessage(messages.lostFiles, { count }));
		if (photos.length) processAndUploadFiles(photos);
	}, name);
	const { getMediaSelection, menu } = useMediaSelection({
		allowedTypes,
		imageQuality,
		selectionStyle: button.type ?? "singleSelect",
		maxFiles: validations?.maxFiles?.count,
		telemetryTag,
		onPhotos: cameraDraft.keepPhotos,
	});

	const batches = useRef(new Map<string, Batch>());
	/** A failed upload also reports completion, before its error. */
	const countDone = (upload: FileUpload) => {
		const { batchId } = upload.batchContext;
		const batch = batches.current.get(batchId);
		if (!batch) return;
		batch.done++;
		batch.files.push(upload);
		if (batch.done < batch.total) return;
		batches.current.delete(batchId);
		if (batch.isAnnotated) onBatchComplete?.(batch.files);
	};
	const { uploadFiles, stop } = useFileUpload({
		getUploadParams,
		confirmUpload,
		// Above the form's "Save", as it is above a tab bar.
		onWait: () =>
			showToast({ message: formatMessage(messages.waitingForLine), bottomTabsVisible: true }),
		callbacks: {
			onUploadWaiting,
			onUploadStart,
			onUploadProgress,
			onUploadComplete: (upload) => {
				onUploadComplete?.(upload);
				countDone(upload);
			},
			onUploadError,
		},
	});

	const latest = useLatest({ validations, onInputError });

	/** Browsers ignore the limit on selected files. */
	function fitIn<Chosen>(chosen: Chosen[]): Chosen[] {
		const { maxFiles } = latest.current.validations ?? {};
		if (!maxFiles || chosen.length <= maxFiles.count) return chosen;
		latest.current.onInputError?.(
			maxFiles.customErrorMessage ?? formatMessage(messages.maxFileCountWarning),
		);
		return chosen.slice(0, Math.max(0, maxFiles.count));
	}

	function processAndUploadFiles(picked: readonly LocalFile[], isAnnotated = false) {
		const batchId = randomUUID();
		const valid = picked
			.map((file) => {
				const sourceFile = buildSourceFile(file);
				const fileUpload = buildFileUpload(sourceFile, batchId, picked.length);
				fileUpload.cancel = () => stop(fileUpload.uuid);
				return { sourceFile, fileUpload };
			})
			.filter(
				({ fileUpload }) =>
					isAnnotated || latest.current.validations?.validateFile?.(fileUpload) !== false,
			);
		const accepted = isAnnotated ? valid : fitIn(valid);
		batches.current.set(batchId, { total: accepted.length, done: 0, files: [], isAnnotated });
		for (const { fileUpload } of accepted) onFileSelected?.(fileUpload);
		uploadFiles(accepted);
	}

	async function select(source?: FileSource) {
		if (!worksOffline && !isDeviceOnline()) {
			alerts.alert(
				formatMessage(messages.unavailableNetworkTitle),
				formatMessage(messages.unavailableNetworkMessage),
			);
			return;
		}
		if (!canAttach()) return;
		await choose(async () => {
			const picked = await getMediaSelection({ source, onInputError });
			if (picked) processAndUploadFiles(picked);
			cameraDraft.end();
		});
	}

	const hasOpenedCamera = useRef(false);
	// biome-ignore lint/correctness/useExhaustiveDependencies: once per mount
	useEffect(() => {
		if (!autoOpenCamera || hasOpenedCamera.current) return;
		hasOpenedCamera.current = true;
		void select(FileSource.camera);
	}, [autoOpenCamera]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: each list once
	useEffect(() => {
		if (annotatedImages.length) processAndUploadFiles(annotatedImages, true);
	}, [annotatedImages]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: each list once
	useEffect(() => {
		const again = restoredFiles.map(({ sourceFile, fileUpload }) => {
			// An earlier attempt may still be waiting for a connection, on a screen that has closed.
			fileUpload.cancel?.();
			const cancel = () => stop(fileUpload.uuid);
			cancel();
			const renewed = { cancel, progress: 0, status: StatusCode.Pending, errorMessage: undefined };
			return { sourceFile, fileUpload: { ...fileUpload, ...renewed } };
		});
		for (const { fileUpload } of again) onUploadWaiting?.(fileUpload);
		if (again.length) uploadFiles(again);
	}, [restoredFiles]);

	return (
		<>
			{isHidden ? null : (
				<AttachButton {...button} isChoosing={isChoosing} onPress={() => void select()} />
			)}
			{menu}
		</>
	);
}

import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import type { LocalFile } from "@/platform/pictures";
import {
	FileSource,
	type FileUpload,
	type GetUploadParams,
	type UploadCallbacks,
	type UploadItem,
} from "@/providers/FileUpload";
import { isDeviceOnline } from "@/utils/network";
import { AttachButton, type AttachButtonProps } from "./AttachButton";
import { messages } from "./messages";
import type { MediaType } from "./selection/sources";
import { useCameraDraft } from "./selection/useCameraDraft";
import { useMediaSelection } from "./selection/useMediaSelection";
import { useSelectionProgress } from "./selectionProgress";
import { useInputUploads } from "./upload/useInputUploads";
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

export const allTypes: readonly MediaType[] = ["images", "videos", "documents"];
const noFiles: readonly never[] = [];

/** The button that attaches files. The user takes or selects them, and they are uploaded at once. */
export function InputFile({
	allowedTypes = allTypes,
	imageQuality = "original",
	getUploadParams,
	confirmUpload,
	validations,
	onFileSelected,
	onUploadPostponed,
	onUploadStart,
	onUploadProgress,
	onUploadComplete,
	onUploadError,
	onInputError,
	name,
	worksOffline = false,
	autoOpenCamera = false,
	annotatedImages = noFiles,
	restoredFiles = noFiles,
	onBatchComplete,
	telemetryTag = "unknown",
	onSelectionBegin,
	onSelectionEnd,
	isHidden = false,
	...button
}: InputFileProps) {
	const { formatMessage } = useIntl();
	const { isSelecting, trackSelection } = useSelectionProgress({
		onSelectionBegin,
		onSelectionEnd,
	});
	const canAttach = useCanAttach(validations, onInputError);
	const cameraDraft = useCameraDraft((photos, lostCount) => {
		if (lostCount) onInputError?.(formatMessage(messages.lostFiles, { count: lostCount }));
		if (photos.length) uploadSelectedFiles(photos);
	}, name);
	const { getMediaSelection, menu } = useMediaSelection({
		allowedTypes,
		imageQuality,
		selectionStyle: button.type ?? "singleSelect",
		maxFiles: validations?.maxFiles?.count,
		telemetryTag,
		onPhotos: cameraDraft.keepPhotos,
	});

	const { uploadSelectedFiles, uploadAnnotatedImages, uploadRestoredFiles } = useInputUploads({
		getUploadParams,
		confirmUpload,
		validations,
		onFileSelected,
		onUploadPostponed,
		onUploadStart,
		onUploadProgress,
		onUploadComplete,
		onUploadError,
		onInputError,
		onBatchComplete,
	});

	async function select(source?: FileSource) {
		if (!worksOffline && !isDeviceOnline()) {
			alerts.alert(
				formatMessage(messages.unavailableNetworkTitle),
				formatMessage(messages.unavailableNetworkMessage),
			);
			return;
		}
		if (!canAttach()) return;
		await trackSelection(async () => {
			const selectedFiles = await getMediaSelection({ source, onInputError });
			if (selectedFiles) uploadSelectedFiles(selectedFiles);
			cameraDraft.endCapture();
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
		if (annotatedImages.length) uploadAnnotatedImages(annotatedImages);
	}, [annotatedImages]);
	// biome-ignore lint/correctness/useExhaustiveDependencies: each list once
	useEffect(() => {
		if (restoredFiles.length) uploadRestoredFiles(restoredFiles);
	}, [restoredFiles]);

	return (
		<>
			{isHidden ? null : (
				<AttachButton {...button} isSelecting={isSelecting} onPress={() => void select()} />
			)}
			{menu}
		</>
	);
}

import { useIntl } from "react-intl";
import { Platform } from "react-native";
import {
	IMAGE_QUALITY_OPTIONS,
	type ImageQuality,
	useBriskoCam,
	useMobileMultiImageCaptureSplit,
} from "@/components/BriskoCam";
import { alerts } from "@/platform/alerts";
import { files, type PickerResponse } from "@/platform/files";
import { permissions } from "@/platform/permissions";
import { type LocalFile, pictures } from "@/platform/pictures";
import { FileSource } from "@/providers/FileUpload";
import { showToast } from "@/tessaline";
import { recordError } from "@/utils/logging";
import {
	checkAndRequestCameraPermissions,
	checkAndRequestGalleryPermissions,
} from "@/utils/permissions";
import { messages } from "../messages";
import {
	getFileExtensions,
	MAX_SELECTED_FILES,
	partitionFilesBySafety,
	validateFiles,
	validateFilesReturnType,
} from "./pickedFiles";
import { getGalleryMediaType, type MediaType, type SelectionStyle } from "./sources";
import { useSourceMenu } from "./useSourceMenu";

interface MediaSelectionOptions {
	allowedTypes: readonly MediaType[];
	imageQuality: ImageQuality;
	selectionStyle: SelectionStyle;
	/** How many more files may be attached. */
	maxFiles?: number;
	telemetryTag: string;
	/** Called with the app's own camera's photos so far. */
	onPhotos?: (photos: LocalFile[]) => void;
}

interface Selection {
	/** If undefined, the user is asked. */
	source?: FileSource;
	onInputError?: (text: string) => void;
}

interface SourceSettings {
	isPermitted: () => Promise<boolean>;
	deniedTitle: (typeof messages)["permissionFailedCamera" | "permissionFailedGallery"];
	capture: () => Promise<PickerResponse>;
}

/** One after the other, since each picture is completely in memory for a moment. */
async function resizePictures(
	selectedFiles: readonly LocalFile[],
	quality: ImageQuality,
): Promise<LocalFile[]> {
	const resizedFiles: LocalFile[] = [];
	for (const file of selectedFiles) {
		// Photos from the app's own camera are already resized.
		const needsResizing = file.type?.startsWith("image/") && !file.thumbnailUri;
		const resizedFile = needsResizing
			? await pictures.prepare(file, IMAGE_QUALITY_OPTIONS[quality])
			: file;
		resizedFiles.push(resizedFile);
	}
	return resizedFiles;
}

/** Asks for the source of the files, and lets the user select them. The returned `menu` must be rendered. */
export function useMediaSelection({
	allowedTypes,
	imageQuality,
	selectionStyle,
	maxFiles,
	telemetryTag,
	onPhotos,
}: MediaSelectionOptions) {
	const { formatMessage } = useIntl();
	const canTakeSeveral = useMobileMultiImageCaptureSplit();
	const { openCamera } = useBriskoCam();
	const { askForSource, menu } = useSourceMenu(allowedTypes);
	const limit =
		selectionStyle === "multiSelect"
			? Math.min(maxFiles || MAX_SELECTED_FILES, MAX_SELECTED_FILES)
			: 1;

	async function takePhotos(): Promise<PickerResponse> {
		if (!canTakeSeveral) return files.takeWithCamera("photo");
		const photos = await openCamera({ maxLimit: limit, imageQuality, telemetryTag, onPhotos });
		return photos?.length ? { assets: photos } : { didCancel: true };
	}
	const cameraPermission = {
		async isPermitted() {
			const permitted = await checkAndRequestCameraPermissions();
			return permitted.camera;
		},
		deniedTitle: messages.permissionFailedCamera,
	};
	const settings: Record<Exclude<FileSource, FileSource.document>, SourceSettings> = {
		[FileSource.camera]: { ...cameraPermission, capture: takePhotos },
		[FileSource.video]: {
			...cameraPermission,
			capture: () => files.takeWithCamera("video"),
		},
		[FileSource.gallery]: {
			async isPermitted() {
				const permitted = await checkAndRequestGalleryPermissions();
				return permitted.photoLibrary;
			},
			deniedTitle: messages.permissionFailedGallery,
			capture: () => files.chooseMedia(getGalleryMediaType(allowedTypes), limit),
		},
	};

	function checkFiles(
		selectedFiles: readonly LocalFile[],
		onInputError: Selection["onInputError"],
	) {
		const result = validateFiles(selectedFiles);
		if (result === validateFilesReturnType.FilesValid) return true;
		const isTooLarge = result === validateFilesReturnType.FileSizeExceededError;
		onInputError?.(formatMessage(isTooLarge ? messages.filesTooLarge : messages.tooManyFiles));
		return false;
	}

	async function chooseDocuments(onInputError: Selection["onInputError"]) {
		const documents = await files.chooseDocuments({
			multiple: selectionStyle === "multiSelect",
			onWait: () => showToast({ message: formatMessage(messages.fetchingDocument) }),
		});
		const { safe, unsafe } = partitionFilesBySafety(documents);
		if (unsafe.length) {
			const blockedExtensionsFound = getFileExtensions(unsafe).join(",");
			onInputError?.(formatMessage(messages.invalidFileExtension, { blockedExtensionsFound }));
		}
		if (!checkFiles(safe, onInputError)) return [];
		// A plan's small print must stay legible.
		return resizePictures(safe, "original");
	}

	function showPermissionAlert(title: SourceSettings["deniedTitle"]) {
		alerts.alert(formatMessage(title), formatMessage(messages.permissionFailedDescription), [
			{ text: formatMessage(messages.permissionFailedCancelButton), style: "cancel" },
			{
				text: formatMessage(messages.permissionFailedGotoSettingsButton),
				onPress: permissions.openSettings,
			},
		]);
	}

	async function chooseMedia(
		source: keyof typeof settings,
		onInputError: Selection["onInputError"],
	) {
		const { isPermitted, deniedTitle, capture } = settings[source];
		const hasPermission = await isPermitted();
		if (!hasPermission) {
			showPermissionAlert(deniedTitle);
			return undefined;
		}
		const { didCancel, errorCode, errorMessage, assets } = await capture();
		if (didCancel) return undefined;
		if (errorCode || !assets) {
			const reason = errorCode
				? `failed with code:${errorCode} message:${errorMessage}`
				: "failed because no assets";
			onInputError?.(formatMessage(messages.unreadable));
			recordError(`[File upload] image picker ${reason}`);
			return undefined;
		}
		return checkFiles(assets, onInputError) ? resizePictures(assets, imageQuality) : undefined;
	}

	/** Resolves with the selected files; undefined if the user cancelled or denied access. */
	async function getMediaSelection({ source, onInputError }: Selection) {
		try {
			const selectedSource = source ?? (await askForSource());
			if (selectedSource === undefined) return undefined;
			if (selectedSource === FileSource.document) return await chooseDocuments(onInputError);
			return await chooseMedia(selectedSource, onInputError);
		} catch (error) {
			onInputError?.(formatMessage(messages.unreadable));
			const system = Platform.OS === "ios" ? "iOS" : "Android";
			recordError(`[File upload] ${system}: not able to select media option to upload`, {
				message: (error as Error).message,
			});
			return undefined;
		}
	}

	return { getMediaSelection, menu };
}

import { type MessageDescriptor, useIntl } from "react-intl";
import { Platform } from "react-native";
import { IMAGE_QUALITY_OPTIONS, type ImageQuality } from "@/components/BriskoCam";
import { alerts } from "@/platform/alerts";
import { files } from "@/platform/files";
import { permissions } from "@/platform/permissions";
import { type LocalFile, pictures } from "@/platform/pictures";
import { FileSource } from "@/providers/FileUpload";
import { showToast } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { messages } from "../messages";
import {
	getFileExtensions,
	MAX_SELECTED_FILES,
	partitionFilesBySafety,
	validateFiles,
	validateFilesReturnType,
} from "./pickedFiles";
import type { SelectionStyle } from "./sources";
import { type MediaSource, type MediaSourceOptions, useMediaSources } from "./useMediaSources";
import { useSourceMenu } from "./useSourceMenu";

interface MediaSelectionOptions extends MediaSourceOptions {
	selectionStyle: SelectionStyle;
	/** How many more files may be attached. */
	maxFiles?: number;
}

interface Selection {
	/** If undefined, the user is asked. */
	source?: FileSource;
	onInputError?: (text: string) => void;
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
	selectionStyle,
	maxFiles,
	...sourceOptions
}: MediaSelectionOptions) {
	const { formatMessage } = useIntl();
	const limit =
		selectionStyle === "multiSelect"
			? Math.min(maxFiles || MAX_SELECTED_FILES, MAX_SELECTED_FILES)
			: 1;
	const mediaSources = useMediaSources(sourceOptions, limit);
	const { askForSource, menu } = useSourceMenu(sourceOptions.allowedTypes);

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

	function showPermissionAlert(title: MessageDescriptor) {
		alerts.alert(formatMessage(title), formatMessage(messages.permissionFailedDescription), [
			{ text: formatMessage(messages.permissionFailedCancelButton), style: "cancel" },
			{
				text: formatMessage(messages.permissionFailedGotoSettingsButton),
				onPress: permissions.openSettings,
			},
		]);
	}

	async function chooseMedia(source: MediaSource, onInputError: Selection["onInputError"]) {
		const { isPermitted, deniedTitle, capture } = mediaSources[source];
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
		return checkFiles(assets, onInputError)
			? resizePictures(assets, sourceOptions.imageQuality)
			: undefined;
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

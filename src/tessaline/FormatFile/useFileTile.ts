import { useCallback, useMemo, useState } from "react";
import { useTessalineI18n } from "../i18n";
import { parseFile } from "./parseFile";
import { createUseCreateThumbnail } from "./thumbnails";
import { type CreateThumbnail, StatusCode, type StoredFile, type UploadedFile } from "./types";

interface FileTileOptions {
	file: UploadedFile | StoredFile;
	accessibilityLabel?: string;
	showFileTypeIndicator?: boolean;
	createThumbnail?: CreateThumbnail;
}

const createNoThumbnail: CreateThumbnail = async () => ({ thumbnail: "", error: false });

/** The state that both types of tile share. */
export function useFileTile({
	file: originalFile,
	accessibilityLabel,
	showFileTypeIndicator = true,
	createThumbnail = createNoThumbnail,
}: FileTileOptions) {
	const { t } = useTessalineI18n();
	const file = useMemo(
		() => parseFile(originalFile, showFileTypeIndicator),
		[originalFile, showFileTypeIndicator],
	);
	/** True from the start of an upload until its progress bar has reached the end. */
	const [showOverlay, setShowOverlay] = useState(file.status !== StatusCode.Completed);
	const onUploadComplete = useCallback(() => setShowOverlay(false), []);
	const thumbnailContext = useMemo(
		() => createUseCreateThumbnail(createThumbnail),
		[createThumbnail],
	);

	const getLabel = () => {
		if (file.error) return t("upload.failed");
		return showOverlay ? t("upload.inProgress") : (accessibilityLabel ?? t("FormatFile.label"));
	};
	return { file, showOverlay, onUploadComplete, thumbnailContext, label: getLabel() };
}

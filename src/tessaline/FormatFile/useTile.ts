import { useCallback, useMemo, useState } from "react";
import { useTessalineI18n } from "../i18n";
import { parseFile } from "./parseFile";
import { createUseCreateThumbnail } from "./thumbnails";
import { type CreateThumbnail, StatusCode, type StoredFile, type UploadedFile } from "./types";

interface Options {
	file: UploadedFile | StoredFile;
	accessibilityLabel?: string;
	showFileTypeIndicator?: boolean;
	createThumbnail?: CreateThumbnail;
}

const createNoThumbnail: CreateThumbnail = async () => ({ thumbnail: "", error: false });

/** The state that both types of tile share. */
export function useTile({
	file: given,
	accessibilityLabel,
	showFileTypeIndicator = true,
	createThumbnail = createNoThumbnail,
}: Options) {
	const { t } = useTessalineI18n();
	const file = useMemo(
		() => parseFile(given, showFileTypeIndicator),
		[given, showFileTypeIndicator],
	);
	/** True from the start of an upload until its progress bar has reached the end. */
	const [showOverlay, setShowOverlay] = useState(file.status !== StatusCode.Completed);
	const onUploadComplete = useCallback(() => setShowOverlay(false), []);
	const thumbnails = useMemo(() => createUseCreateThumbnail(createThumbnail), [createThumbnail]);

	const getLabel = () => {
		if (file.error) return t("upload.failed");
		return showOverlay ? t("upload.inProgress") : (accessibilityLabel ?? t("FormatFile.label"));
	};
	return { file, showOverlay, onUploadComplete, thumbnails, label: getLabel() };
}

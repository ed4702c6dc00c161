import { useRef } from "react";
import { Platform } from "react-native";
import type { BottomSheetHandle } from "../BottomSheet";
import { useTessalineI18n } from "../i18n";
import { PressableRow } from "../PressableRow";
import { FormatFileBottomSheet } from "./FormatFileBottomSheet";
import { FormatFileContent } from "./FormatFileContent";
import { TessalineFormatFileContext } from "./thumbnails";
import type { FormatFileProps, StoredFile, UploadedFile } from "./types";
import { useFileTile } from "./useFileTile";

/** Browsers have no role for an image button. */
const role = Platform.OS === "web" ? "button" : "imagebutton";

export function FormatFile<File extends StoredFile | UploadedFile>({
	file: originalFile,
	accessibilityLabel,
	accessibilityHint,
	onTap,
	onRemove,
	bottomSheetOptionsSuffix,
	styleInGrid = false,
	testID,
	showFileTypeIndicator,
	createThumbnail,
	onPreviewPress,
}: FormatFileProps<File>) {
	const { t } = useTessalineI18n();
	const sheetRef = useRef<BottomSheetHandle>(null);
	const { file, showOverlay, onUploadComplete, thumbnailContext, label } = useFileTile({
		file: originalFile,
		accessibilityLabel,
		showFileTypeIndicator,
		createThumbnail,
	});
	const handlePress = () => {
		if (showOverlay || !onRemove) onTap?.(originalFile);
		else sheetRef.current?.open();
	};
	return (
		<TessalineFormatFileContext value={thumbnailContext}>
			<PressableRow
				accessibilityRole={role}
				accessibilityLabel={label}
				accessibilityHint={accessibilityHint ?? t("FormatFile.hint")}
				testID={testID}
				onPress={handlePress}
			>
				<FormatFileContent
					file={file}
					showOverlay={showOverlay}
					styleInGrid={styleInGrid}
					onUploadComplete={onUploadComplete}
				/>
			</PressableRow>
			<FormatFileBottomSheet
				bottomSheetRef={sheetRef}
				onPreviewPress={file.showPreview ? () => onPreviewPress?.(file) : undefined}
				onRemovePress={onRemove}
				bottomSheetOptionsSuffix={bottomSheetOptionsSuffix}
			/>
		</TessalineFormatFileContext>
	);
}

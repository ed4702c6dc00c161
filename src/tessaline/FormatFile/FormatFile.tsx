import { useRef } from "react";
import { Platform } from "react-native";
import type { BottomSheetHandle } from "../BottomSheet";
import { useTessalineI18n } from "../i18n";
import { PressableRow } from "../PressableRow";
import { FormatFileBottomSheet } from "./FormatFileBottomSheet";
import { FormatFileContent } from "./FormatFileContent";
import { TessalineFormatFileContext } from "./thumbnails";
import type { FormatFileProps, StoredFile, UploadedFile } from "./types";
import { useTile } from "./useTile";

/** Browsers have no role for an image button. */
const role = Platform.OS === "web" ? "button" : "imagebutton";

export function FormatFile<File extends StoredFile | UploadedFile>({
	file: given,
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
	const sheet = useRef<BottomSheetHandle>(null);
	const { file, showOverlay, onUploadComplete, thumbnails, label } = useTile({
		file: given,
		accessibilityLabel,
		showFileTypeIndicator,
		createThumbnail,
	});
	const press = () => {
		if (showOverlay || !onRemove) onTap?.(given);
		else sheet.current?.open();
	};
	return (
		<TessalineFormatFileContext value={thumbnails}>
			<PressableRow
				accessibilityRole={role}
				accessibilityLabel={label}
				accessibilityHint={accessibilityHint ?? t("FormatFile.hint")}
				testID={testID}
				onPress={press}
			>
				<FormatFileContent
					file={file}
					showOverlay={showOverlay}
					styleInGrid={styleInGrid}
					onUploadComplete={onUploadComplete}
				/>
			</PressableRow>
			<FormatFileBottomSheet
				bottomSheetRef={sheet}
				onPreviewPress={file.showPreview ? () => onPreviewPress?.(file) : undefined}
				onRemovePress={onRemove}
				bottomSheetOptionsSuffix={bottomSheetOptionsSuffix}
			/>
		</TessalineFormatFileContext>
	);
}

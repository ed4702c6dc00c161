import { memo } from "react";
import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import { type FileUpload, StatusCode } from "@/providers/FileUpload";
import { FormatFile } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

interface FileRendererProps {
	file: FileUpload;
	removeFile: (file: FileUpload) => void;
	onPreviewPress: (file: FileUpload) => void;
}

/** The tile of a picture that goes with the next message. Only its own progress draws it again. */
export const FileRenderer = memo(
	function FileRenderer({ file, ...actions }: FileRendererProps) {
		const { formatMessage } = useIntl();
		const latest = useLatest(actions);
		const ask = () => {
			const hasFailed = file.status === StatusCode.Failed;
			const text = (failed: keyof typeof messages, running: keyof typeof messages) =>
				formatMessage(messages[hasFailed ? failed : running]);
			alerts.alert(
				text("failedFileUpload", "cancelFileUpload"),
				text("failedFileUploadDetail", "cancelFileUploadDetail"),
				[
					{ text: text("failedFileUploadCancel", "cancelFileUploadCancel"), style: "cancel" },
					{
						text: text("failedFileUploadStop", "cancelFileUploadStop"),
						onPress: () => latest.current.removeFile(file),
					},
				],
			);
		};
		return (
			<FormatFile
				file={file}
				styleInGrid
				accessibilityLabel={file.name}
				bottomSheetOptionsSuffix={file.type.includes("image") ? "image" : "file"}
				onTap={ask}
				onRemove={() => latest.current.removeFile(file)}
				onPreviewPress={() => latest.current.onPreviewPress(file)}
			/>
		);
	},
	(before, after) => before.file === after.file,
);

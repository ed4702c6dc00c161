import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import { files } from "@/platform/files";
import { type FileUpload, StatusCode } from "@/providers/FileUpload";
import { FormatFile, type ParsedFile } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { SectionFile } from "../../sectionContent";
import { messages } from "./messages";

interface QuoteFileRendererProps {
	file: SectionFile | FileUpload;
	onPreviewPress: (file: SectionFile | FileUpload) => void;
	removeFile: () => void;
	recordFileUploadCanceledEvent?: (upload: FileUpload) => void;
}

const isUpload = (file: SectionFile | FileUpload): file is FileUpload => "uuid" in file;

function show({ source, type }: ParsedFile) {
	if (!source) return;
	if (/^https?:\/\//.test(source)) void openExternalUrl({ url: source });
	// One that still lies on the phone. No app may be able to show it.
	else files.view(source, type).catch(() => undefined);
}

/** One file of a section, whether it is on its way or there. */
export function QuoteFileRenderer({
	file,
	onPreviewPress,
	removeFile,
	recordFileUploadCanceledEvent,
}: QuoteFileRendererProps) {
	const { formatMessage } = useIntl();
	const isImage = (isUpload(file) ? file.type : file.contentType).includes("image");

	function askToStop(upload: FileUpload) {
		const hasFailed = upload.status === StatusCode.Failed;
		const [title, detail, stop] = hasFailed
			? [
					messages.failedFileUploadTitle,
					messages.failedFileUploadDetail,
					messages.failedFileUploadRemove,
				]
			: [
					messages.cancelFileUploadTitle,
					messages.cancelFileUploadDetail,
					messages.cancelFileUploadStop,
				];
		alerts.alert(formatMessage(title), formatMessage(detail), [
			{ text: formatMessage(messages.cancelButton), style: "cancel" },
			{
				text: formatMessage(stop),
				style: "destructive",
				onPress() {
					upload.cancel();
					if (hasFailed && upload.progress !== 1) recordFileUploadCanceledEvent?.(upload);
					removeFile();
				},
			},
		]);
	}

	return (
		<FormatFile
			file={file}
			styleInGrid
			testID="format-file"
			accessibilityLabel={isUpload(file) ? file.name : file.fileName}
			createThumbnail={createThumbnail}
			bottomSheetOptionsSuffix={formatMessage(isImage ? messages.imageWord : messages.fileWord)}
			onTap={() =>
				isUpload(file) && file.status !== StatusCode.Completed
					? askToStop(file)
					: onPreviewPress(file)
			}
			onRemove={isImage ? undefined : removeFile}
			onPreviewPress={isImage ? undefined : show}
		/>
	);
}

import { memo } from "react";
import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import { type FileUpload, StatusCode } from "@/providers/FileUpload";
import type { FormAttachment } from "@/providers/FormSubmissionQueue";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { FormatFile } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { useRemountOnOnlineTransition } from "../useRemountOnOnlineTransition";
import { messages } from "./messages";

interface FileRendererProps {
	file: FileUpload;
	onPreviewPress: (file: FileUpload) => void;
	removeFile: (file: FileUpload) => void;
	retryFile: (file: FileUpload) => void;
}

/** A photo on its way. Only its own progress draws it again. */
export const FileRenderer = memo(
	function FileRenderer({ file, ...actions }: FileRendererProps) {
		const { formatMessage } = useIntl();
		const latest = useLatest(actions);
		const ask = () => {
			const { removeFile, retryFile } = latest.current;
			if (file.status === StatusCode.Failed)
				return alerts.alert(
					formatMessage(messages.failedFileUploadTitle),
					formatMessage(messages.failedFileUploadDetail),
					[
						{ text: formatMessage(messages.failedFileUploadCancel), style: "cancel" },
						{
							text: formatMessage(messages.failedFileUploadRemove),
							style: "destructive",
							onPress: () => removeFile(file),
						},
						{
							text: formatMessage(messages.failedFileUploadRetry),
							onPress: () => retryFile(file),
						},
					],
				);
			alerts.alert(
				formatMessage(messages.cancelFileUploadTitle),
				formatMessage(messages.cancelFileUploadDetail),
				[
					{ text: formatMessage(messages.cancelFileUploadCancel), style: "cancel" },
					{ text: formatMessage(messages.cancelFileUploadStop), onPress: () => removeFile(file) },
				],
			);
		};
		return (
			<FormatFile
				file={file}
				styleInGrid
				accessibilityLabel={file.name}
				bottomSheetOptionsSuffix={file.type.includes("image") ? "image" : "file"}
				onTap={() =>
					file.status === StatusCode.Completed ? latest.current.onPreviewPress(file) : ask()
				}
			/>
		);
	},
	(before, after) => before.file === after.file,
);

interface ExistingAttachmentsProps {
	fields: readonly FormAttachment[];
	onPreviewPress: (attachment: FormAttachment) => void;
}

/** The photos that the service has. */
export function ExistingAttachments({ fields, onPreviewPress }: ExistingAttachmentsProps) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	const token = useRemountOnOnlineTransition();
	return fields.map((attachment) => (
		<FormatFile
			key={`${attachment.id}-${token}`}
			file={attachment.file}
			styleInGrid
			accessibilityLabel={attachment.file.fileName ?? undefined}
			bottomSheetOptionsSuffix="image"
			onTap={() =>
				isOnline ? onPreviewPress(attachment) : showOfflineImageAlert({ formatMessage, messages })
			}
		/>
	));
}

interface OfflineImageAlert {
	formatMessage: ReturnType<typeof useIntl>["formatMessage"];
	messages: Pick<typeof messages, "offlineImageTitle" | "offlineImageMessage" | "offlineImageOk">;
}

export const showOfflineImageAlert = ({ formatMessage, messages: texts }: OfflineImageAlert) =>
	alerts.alert(formatMessage(texts.offlineImageTitle), formatMessage(texts.offlineImageMessage), [
		{ text: formatMessage(texts.offlineImageOk) },
	]);

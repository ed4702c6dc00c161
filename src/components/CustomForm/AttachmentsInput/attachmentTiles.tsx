import { useIntl } from "react-intl";
import { FileTile } from "@/components/InputFile";
import { alerts } from "@/platform/alerts";
import type { FileUpload } from "@/providers/FileUpload";
import type { FormAttachment } from "@/providers/FormSubmissionQueue";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { FormatFile } from "@/tessaline";
import { useRemountOnOnlineTransition } from "../useRemountOnOnlineTransition";
import { messages } from "./messages";

const uploadTexts = {
	runningUpload: {
		title: messages.cancelFileUploadTitle,
		detail: messages.cancelFileUploadDetail,
		keepLabel: messages.cancelFileUploadCancel,
		stopLabel: messages.cancelFileUploadStop,
	},
	failedUpload: {
		title: messages.failedFileUploadTitle,
		detail: messages.failedFileUploadDetail,
		keepLabel: messages.failedFileUploadCancel,
		stopLabel: messages.failedFileUploadRemove,
		retryLabel: messages.failedFileUploadRetry,
	},
};

interface FileRendererProps {
	file: FileUpload;
	onPreviewPress: (file: FileUpload) => void;
	removeFile: (file: FileUpload) => void;
	retryFile: (file: FileUpload) => void;
}

/** A photo that is being uploaded. */
export const FileRenderer = ({ file, ...actions }: FileRendererProps) => (
	<FileTile
		file={file}
		texts={uploadTexts}
		onPreview={actions.onPreviewPress}
		onRemove={actions.removeFile}
		onStop={actions.removeFile}
		onRetry={actions.retryFile}
	/>
);

interface ExistingAttachmentsProps {
	fields: readonly FormAttachment[];
	onPreviewPress: (attachment: FormAttachment) => void;
}

/** The photos that the service has stored. */
export function ExistingAttachments({ fields, onPreviewPress }: ExistingAttachmentsProps) {
	const { formatMessage } = useIntl();
	const isOnline = useIsDeviceOnline();
	const remountKey = useRemountOnOnlineTransition();
	return fields.map((attachment) => (
		<FormatFile
			key={`${attachment.id}-${remountKey}`}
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

export const showOfflineImageAlert = ({
	formatMessage,
	messages: { offlineImageTitle, offlineImageMessage, offlineImageOk },
}: OfflineImageAlert) =>
	alerts.alert(formatMessage(offlineImageTitle), formatMessage(offlineImageMessage), [
		{ text: formatMessage(offlineImageOk) },
	]);

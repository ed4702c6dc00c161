import { useContext } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useGalleryPreviewSetup, useOpenInOtherApp } from "@/components/GalleryPreview";
import { buildThemedStyles, FormatFile } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { AttachmentFilesContext } from "../../context";
import type { WorkflowObject } from "../../views/SendByEmail/workflowObject";
import { AssociatedDocument } from "./AssociatedDocument";
import { messages } from "./messages";

interface AttachmentPreviewsProps {
	workflowObject: WorkflowObject;
	onError: () => void;
}

/** All attachments of the e-mail. */
export function AttachmentPreviews({ workflowObject, onError }: AttachmentPreviewsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const openInOtherApp = useOpenInOtherApp();
	const { files, setFiles } = useContext(AttachmentFilesContext);
	const { deviceFiles, attachmentNoteFiles: noteFiles, attachPdf } = files;
	const removeDeviceFile = ({ uuid }: { uuid: string }) =>
		setFiles({ ...files, deviceFiles: deviceFiles.filter((file) => file.uuid !== uuid) });
	const removeNoteFile = ({ encodedId }: { encodedId: string }) =>
		setFiles({
			...files,
			attachmentNoteFiles: noteFiles.filter((file) => file.encodedId !== encodedId),
		});
	const { handlePreviewPress } = useGalleryPreviewSetup({
		fields: deviceFiles,
		existingAttachments: noteFiles,
		removeAddedFile: removeDeviceFile,
		removeExistingFile: removeNoteFile,
		withOtherFiles: true,
		source: "Email Communication AttachmentPreviews",
	});
	if (!attachPdf && deviceFiles.length === 0 && noteFiles.length === 0) return null;
	const getOptionsSuffix = (isImage: boolean) =>
		formatMessage(isImage ? messages.image : messages.file);
	return (
		<View style={styles.tiles}>
			{attachPdf ? <AssociatedDocument workflowObject={workflowObject} onError={onError} /> : null}
			{deviceFiles.map((file) => {
				const isImage = file.type.includes("image");
				return (
					<FormatFile
						key={file.uuid}
						file={file}
						styleInGrid
						accessibilityLabel={file.name}
						createThumbnail={createThumbnail}
						bottomSheetOptionsSuffix={getOptionsSuffix(isImage)}
						onTap={isImage ? handlePreviewPress : undefined}
						onRemove={isImage ? undefined : () => removeDeviceFile(file)}
						onPreviewPress={({ source, type }) => source && openInOtherApp(source, type)}
						testID={`device:${file.uuid}`}
					/>
				);
			})}
			{noteFiles.map((file) => {
				const isImage = file.contentType.includes("image");
				return (
					<FormatFile
						key={`note:${file.encodedId}`}
						file={file}
						styleInGrid
						accessibilityLabel={file.fileName}
						createThumbnail={createThumbnail}
						bottomSheetOptionsSuffix={getOptionsSuffix(isImage)}
						onTap={isImage ? () => handlePreviewPress(file) : undefined}
						onRemove={isImage ? undefined : () => removeNoteFile(file)}
						onPreviewPress={() => void openExternalUrl({ url: file.url, onError })}
						testID={`note:${file.encodedId}`}
					/>
				);
			})}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	tiles: {
		flexDirection: "row",
		flexWrap: "wrap",
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-small"],
	},
}));

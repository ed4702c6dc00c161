import { type ComponentProps, useContext } from "react";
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
	return (
		<View style={styles.tiles}>
			{attachPdf ? <AssociatedDocument workflowObject={workflowObject} onError={onError} /> : null}
			{deviceFiles.map((file) => (
				<AttachmentTile
					key={file.uuid}
					file={file}
					name={file.name}
					isImage={file.type.includes("image")}
					onImagePress={() => handlePreviewPress(file)}
					onRemove={() => removeDeviceFile(file)}
					onPreviewPress={({ source, type }) => source && openInOtherApp(source, type)}
					testID={`device:${file.uuid}`}
				/>
			))}
			{noteFiles.map((file) => (
				<AttachmentTile
					key={`note:${file.encodedId}`}
					file={file}
					name={file.fileName}
					isImage={file.contentType.includes("image")}
					onImagePress={() => handlePreviewPress(file)}
					onRemove={() => removeNoteFile(file)}
					onPreviewPress={() => void openExternalUrl({ url: file.url, onError })}
					testID={`note:${file.encodedId}`}
				/>
			))}
		</View>
	);
}

type FileProps = ComponentProps<typeof FormatFile>;

interface AttachmentTileProps extends Pick<FileProps, "file" | "onPreviewPress" | "testID"> {
	name: string;
	isImage: boolean;
	/** Opens the image in the gallery, where it can be removed, too. */
	onImagePress: () => void;
	/** Removes a file that isn't an image. */
	onRemove: () => void;
}

function AttachmentTile({
	file,
	name,
	isImage,
	onImagePress,
	onRemove,
	onPreviewPress,
	testID,
}: AttachmentTileProps) {
	const { formatMessage } = useIntl();
	return (
		<FormatFile
			file={file}
			styleInGrid
			accessibilityLabel={name}
			createThumbnail={createThumbnail}
			bottomSheetOptionsSuffix={formatMessage(isImage ? messages.image : messages.file)}
			onTap={isImage ? onImagePress : undefined}
			onRemove={isImage ? undefined : onRemove}
			onPreviewPress={onPreviewPress}
			testID={testID}
		/>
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

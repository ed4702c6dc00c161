import { memo } from "react";
import { useIntl } from "react-intl";
import type { AddedFile, SavedAttachment } from "@/components/InputFile";
import { StatusCode } from "@/providers/FileUpload";
import { FormatFile } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { messages } from "./messages";

interface TileActions<File> {
	file: File;
	onPreview: (file: File) => void;
	onRemove: (file: File) => void;
}

interface AddedTileProps extends TileActions<AddedFile> {
	onStop: (file: AddedFile) => void;
	/** Opens a document or a video in another app. */
	onView: (file: AddedFile) => void;
}

/** With dozens of files, the progress of one must not draw the others again. */
export const AddedTile = memo(
	function AddedTile(props: AddedTileProps) {
		const { file } = props;
		const { formatMessage } = useIntl();
		const isImage = file.type.includes("image");
		return (
			<FormatFile
				file={file}
				styleInGrid
				accessibilityLabel={file.name}
				createThumbnail={createThumbnail}
				bottomSheetOptionsSuffix={formatMessage(isImage ? messages.image : messages.file)}
				onTap={() => {
					if (isImage && file.status === StatusCode.Completed) props.onPreview(file);
					else props.onStop(file);
				}}
				onRemove={isImage ? undefined : () => props.onRemove(file)}
				onPreviewPress={() => props.onView(file)}
			/>
		);
	},
	(before, after) => before.file === after.file,
);

export function SavedTile({ file, onPreview, onRemove }: TileActions<SavedAttachment>) {
	const { formatMessage } = useIntl();
	const isImage = (file.contentType ?? "").includes("image");
	return (
		<FormatFile
			file={file}
			styleInGrid
			accessibilityLabel={file.fileName ?? undefined}
			createThumbnail={createThumbnail}
			bottomSheetOptionsSuffix={formatMessage(isImage ? messages.image : messages.file)}
			onTap={() => onPreview(file)}
			onRemove={isImage ? undefined : () => onRemove(file)}
			onPreviewPress={() => void openExternalUrl({ url: file.url })}
		/>
	);
}

import { useApolloClient } from "@apollo/client/react";
import { useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useGalleryPreviewSetup } from "@/components/GalleryPreview";
import {
	type AddedFile,
	fetchInternalUploadParams,
	InputFile,
	type SavedAttachment,
	useAttachedFiles,
} from "@/components/InputFile";
import { UploadDestinationsEnum } from "@/graphql/enums";
import { files as phoneFiles } from "@/platform/files";
import type { LocalFile } from "@/platform/pictures";
import { buildThemedStyles, FormatFile } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import { messages } from "./messages";

interface DeviceFilesUploaderProps {
	onError: (text?: string) => void;
	validateFileSize: (delta: number) => boolean;
}

/** Takes files from the phone, uploads them at once and shows them. */
export function DeviceFilesUploader({ onError, validateFileSize }: DeviceFilesUploaderProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const files = useAttachedFiles();
	const [annotatedImages, setAnnotatedImages] = useState<LocalFile[]>([]);
	const getUploadParams = useMemo(
		() => fetchInternalUploadParams(client, UploadDestinationsEnum.UPLOADS),
		[client],
	);
	const { handlePreviewPress } = useGalleryPreviewSetup<AddedFile, SavedAttachment>({
		fields: files.added,
		removeAddedFile: files.removePicture,
		removeExistingFile: () => undefined,
		addAnnotatedImage(copy, original) {
			files.rememberOriginal(copy, original);
			setAnnotatedImages([copy]);
		},
		source: "Email Attachments",
	});
	return (
		<View style={styles.files}>
			<InputFile
				type="incrementSelect"
				imageQuality="small"
				icon="plus2"
				fullHeight
				telemetryTag="email"
				getUploadParams={getUploadParams}
				annotatedImages={annotatedImages}
				onSelectionBegin={() => onError()}
				onInputError={onError}
				onFileSelected={files.add}
				onUploadWaiting={files.write}
				onUploadStart={files.write}
				onUploadProgress={files.write}
				onUploadComplete={(upload) => {
					// A failure is reported as an end too, first.
					if (upload.progress !== 1) return;
					if (validateFileSize(upload.size)) files.write(upload);
					else files.takeBack(upload);
				}}
				onUploadError={(upload) => {
					files.takeBack(upload);
					onError(formatMessage(messages.uploadErrorMessage));
				}}
			/>
			{files.added.map((file) => {
				const isImage = file.type.includes("image");
				return (
					<FormatFile
						key={file.uuid}
						file={file}
						styleInGrid
						accessibilityLabel={file.name}
						createThumbnail={createThumbnail}
						bottomSheetOptionsSuffix={formatMessage(isImage ? messages.image : messages.file)}
						onTap={isImage ? handlePreviewPress : undefined}
						onRemove={
							isImage
								? undefined
								: () => {
										onError();
										files.removeAdded(file);
									}
						}
						onPreviewPress={() => void phoneFiles.view(file.sourcePath, file.type)}
					/>
				);
			})}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	files: {
		flexDirection: "row",
		flexWrap: "wrap",
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
	},
}));

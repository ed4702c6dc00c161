import { useApolloClient } from "@apollo/client/react";
import { useMemo, useState } from "react";
import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useGalleryPreview } from "@/components/GalleryPreview";
import { InputFile } from "@/components/InputFile";
import { alerts } from "@/platform/alerts";
import type { LocalFile } from "@/platform/pictures";
import { directUploadComplete, directUploadCreate, type FileUpload } from "@/providers/FileUpload";
import { ErrorMessageWrapper, FormatFile } from "@/tessaline";
import { noFile, toNewSectionFile } from "../../sectionContent";
import { checkImage } from "./checkImage";
import type { IntroductionValues } from "./IntroductionEdit";
import { messages } from "./messages";

interface IntroductionImageProps {
	error: string | undefined;
	setError: (error: string | undefined) => void;
	/** Nothing is on its way any more. */
	onIdle: () => void;
}

/**
 * The introduction's one picture. A new one takes its place only when the service has it, so that nothing is
 * lost when an upload fails.
 */
export function IntroductionImage({ error, setError, onIdle }: IntroductionImageProps) {
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const { openGalleryPreview } = useGalleryPreview();
	const { setValue } = useFormContext<IntroductionValues>();
	const image = useWatch<IntroductionValues, "image">({ name: "image" });
	const uploading = useWatch<IntroductionValues, "uploadingFile">({ name: "uploadingFile" });
	const [annotatedImages, setAnnotatedImages] = useState<LocalFile[]>([]);
	const getUploadParams = useMemo(() => directUploadCreate(client), [client]);

	const write = <Name extends "image" | "uploadingFile">(
		name: Name,
		value: IntroductionValues[Name],
	) => setValue(name, value as never, { shouldDirty: true });
	const follow = (file: FileUpload) => write("uploadingFile", file);
	const end = () => {
		write("uploadingFile", undefined);
		onIdle();
	};

	function validateFile(file: FileUpload): boolean {
		const { invalidFileType, invalidFileSize } = checkImage(file);
		const found = [
			invalidFileType && formatMessage(messages.invalidFileType, invalidFileType),
			invalidFileSize && formatMessage(messages.invalidFileSize, invalidFileSize),
		].filter(Boolean);
		if (found.length) setError(found.join("\n"));
		return found.length === 0;
	}

	function take(file: FileUpload) {
		// A failure is reported here too, first, without any progress.
		if (file.progress !== 1 || !file.newBlobId) return;
		write("image", toNewSectionFile(file, file.newBlobId));
		end();
	}

	const preview = () =>
		openGalleryPreview({
			images: [{ path: image.url, thumbnailPath: image.url, type: image.contentType }],
			startIndex: 0,
			onDeletePress: () => write("image", noFile),
			onImageAnnotationResult: (_path, copy) => setAnnotatedImages([copy]),
		});
	const askToStop = (file: FileUpload) =>
		alerts.alert(
			formatMessage(messages.stopUploadTitle),
			formatMessage(messages.stopUploadDetail),
			[
				{ text: formatMessage(messages.keepUploading), style: "cancel" },
				{
					text: formatMessage(messages.stopUpload),
					style: "destructive",
					onPress() {
						file.cancel();
						end();
					},
				},
			],
		);

	const tile = uploading ? (
		<FormatFile
			file={uploading}
			testID="image-input"
			accessibilityLabel={uploading.name}
			bottomSheetOptionsSuffix={formatMessage(messages.imageWord)}
			onTap={askToStop}
		/>
	) : image?.url ? (
		<FormatFile
			file={image}
			testID="image-input"
			accessibilityLabel={image.fileName}
			bottomSheetOptionsSuffix={formatMessage(messages.imageWord)}
			onTap={preview}
		/>
	) : null;
	return (
		<ErrorMessageWrapper message={error}>
			{tile}
			{/* Kept while a picture shows, since it uploads the copies that are drawn upon. */}
			<View style={tile ? { display: "none" } : undefined}>
				<InputFile
					allowedTypes={["images"]}
					imageQuality="large"
					telemetryTag="quote_intro"
					accessibilityLabel={formatMessage(messages.imageInputLabel)}
					getUploadParams={getUploadParams}
					confirmUpload={async ({ key = "" }) => ({
						newBlobId: (await directUploadComplete(key, client))?.directUpload?.id,
					})}
					validations={{
						clearValidations: () => setError(undefined),
						maxFiles: { count: 1 },
						validateFile,
					}}
					annotatedImages={annotatedImages}
					onInputError={setError}
					onFileSelected={(file) => {
						setError(undefined);
						follow(file);
					}}
					onUploadWaiting={follow}
					onUploadStart={follow}
					onUploadProgress={follow}
					onUploadComplete={take}
					onUploadError={() => {
						setError(formatMessage(messages.uploadFailed));
						end();
					}}
				/>
			</View>
		</ErrorMessageWrapper>
	);
}

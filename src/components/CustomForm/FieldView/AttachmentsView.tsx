import { useIntl } from "react-intl";
import { View } from "react-native";
import { useGalleryPreview, useOpenInOtherApp } from "@/components/GalleryPreview";
import type { FormAttachment } from "@/providers/FormSubmissionQueue";
import { filterImages, Text, ThumbnailList } from "@/tessaline";
import { useRemountOnOnlineTransition } from "../useRemountOnOnlineTransition";
import { messages } from "./messages";

interface AttachmentsViewProps {
	attachments: readonly FormAttachment[];
	label?: string | null;
	attachmentLimit: number;
}

/** The photos of an answer. */
export function AttachmentsView({ attachments, label, attachmentLimit }: AttachmentsViewProps) {
	const { formatMessage } = useIntl();
	const { openGalleryPreview } = useGalleryPreview();
	const openInOtherApp = useOpenInOtherApp();
	const remountKey = useRemountOnOnlineTransition();
	const files = attachments.map(({ id, file }) => ({ ...file, id }));
	const images = filterImages(files);
	return (
		<View>
			<Text level="textSupporting" variation="subdued">
				{label}
			</Text>
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.uploaded, { current: attachments.length, max: attachmentLimit })}
			</Text>
			<ThumbnailList
				key={remountKey}
				files={files}
				// Enough rows for all files, so that none is cut off.
				rowCount={files.length}
				handleOpenFile={({ file }) => {
					const startIndex = images.indexOf(file);
					if (startIndex < 0) return void openInOtherApp(file.url);
					openGalleryPreview({
						startIndex,
						images: images.map(({ url, thumbnailUrl }) => ({
							path: url ?? "",
							thumbnailPath: thumbnailUrl || url || "",
						})),
						source: "CustomForm AttachmentsView",
					});
				}}
			/>
		</View>
	);
}

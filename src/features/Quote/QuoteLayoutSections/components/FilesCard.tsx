import { useIntl } from "react-intl";
import { useGalleryPreview, useOpenInOtherApp } from "@/components/GalleryPreview";
import { ThumbnailList } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import {
	type FilesSectionContent,
	FilesSectionType,
	filesHasContent,
	type SectionFile,
} from "../sectionContent";
import { messages } from "./messages";
import { SectionCard, type SectionCardProps } from "./SectionCard";

interface FilesCardProps extends SectionCardProps {
	content: FilesSectionContent;
	type: FilesSectionType;
}

interface OpenedFile {
	file: SectionFile;
	/** The images that can be swiped through. */
	imageList: SectionFile[];
}

/** The images or files attached to a quote. */
export function FilesCard({ content, type, ...cardProps }: FilesCardProps) {
	const { formatMessage } = useIntl();
	const { openGalleryPreview } = useGalleryPreview();
	const openInOtherApp = useOpenInOtherApp();

	function handleOpenFile({ file, imageList }: OpenedFile) {
		const { contentType, url } = file;
		if (contentType.includes("image")) {
			openGalleryPreview({
				images: imageList.map((image) => ({ path: image.url, thumbnailPath: image.url })),
				startIndex: imageList.findIndex((image) => image.url === url),
				source: "Quote Attachments",
			});
		} else if (url) {
			void openInOtherApp(url, contentType);
		}
	}

	return (
		<SectionCard
			{...cardProps}
			title={formatMessage(
				type === FilesSectionType.Images ? messages.imageLabel : messages.attachmentsLabel,
			)}
			label="FILES_CARD"
			hasContent={filesHasContent(content)}
		>
			<ThumbnailList
				files={content.files}
				createThumbnail={createThumbnail}
				handleOpenFile={handleOpenFile}
			/>
		</SectionCard>
	);
}

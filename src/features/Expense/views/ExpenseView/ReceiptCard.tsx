import { useIntl } from "react-intl";
import { useGalleryPreview, useOpenInOtherApp } from "@/components/GalleryPreview";
import { Card, Content, Heading, Text, ThumbnailList } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import type { Expense } from "./documents";
import { messages } from "./messages";

type Receipt = NonNullable<Expense["receipt"]>;

interface PressedReceipt {
	file: Receipt;
	index: number;
	imageList: Receipt[];
}

/** The receipt; a tap shows it large, or opens it in another app. */
export function ReceiptCard({ file }: { file?: Expense["receipt"] }) {
	const { formatMessage } = useIntl();
	const { openGalleryPreview } = useGalleryPreview();
	const openInOtherApp = useOpenInOtherApp();
	function openReceipt({ file: receipt, index, imageList }: PressedReceipt): void {
		if (!receipt.contentType?.includes("image")) {
			void openInOtherApp(receipt.url);
			return;
		}
		openGalleryPreview({
			images: imageList.map((image) => ({
				path: image.url ?? "",
				thumbnailPath: image.thumbnailUrl ?? image.url ?? "",
			})),
			startIndex: index,
			source: "Receipt Card Preview",
		});
	}
	return (
		<Card>
			<Content childSpacing="small">
				<Heading level="subHeading">{formatMessage(messages.receiptTitle)}</Heading>
				{file ? (
					<ThumbnailList
						files={[file]}
						createThumbnail={createThumbnail}
						handleOpenFile={openReceipt}
					/>
				) : (
					<Text>{formatMessage(messages.receiptDefaultLabel)}</Text>
				)}
			</Content>
		</Card>
	);
}

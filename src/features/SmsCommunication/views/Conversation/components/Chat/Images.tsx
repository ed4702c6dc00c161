import { useIntl } from "react-intl";
import { PixelRatio, View } from "react-native";
import { useGalleryPreview } from "@/components/GalleryPreview";
import { buildThemedStyles, PressableRow, StoredPicture } from "@/tessaline";
import type { ChatMessage, ChatPicture } from "./chatMessages";
import { messages } from "./messages";

const THUMBNAIL_WIDTH = 150;

/** The smallest copy that is sharp on this phone. */
function getThumbnailUrl({ small, medium, large, thumbnail }: ChatPicture): string | undefined {
	const copies = [small, medium, large, thumbnail].flatMap((copy) => (copy?.url ? [copy] : []));
	const sharpWidth = THUMBNAIL_WIDTH * PixelRatio.get();
	const sharpCopies = copies
		.filter(({ width }) => (width ?? 0) >= sharpWidth)
		.sort((a, b) => (a.width ?? 0) - (b.width ?? 0));
	const bestCopy = sharpCopies[0] ?? large ?? copies[0];
	return bestCopy?.url;
}

/** The main picture first, unless it is one of the others. */
function getPictures({ image, images = [] }: ChatMessage): readonly ChatPicture[] {
	if (!image || images.some(({ large }) => large?.url === image)) return images;
	return [{ large: { url: image } }, ...images];
}

/** The pictures of a message; a tap opens them in the viewer. */
export function Images({ message }: { message: ChatMessage }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { openGalleryPreview } = useGalleryPreview();
	const previewImages = getPictures(message).map((picture) => ({
		path: picture.large?.url ?? "",
		thumbnailPath: getThumbnailUrl(picture),
		type: "image",
	}));
	if (previewImages.length === 0) return null;
	return (
		<View style={[styles.pictures, message.direction === "OUTBOUND" && styles.alignedRight]}>
			{previewImages.map(({ path, thumbnailPath }, index) => (
				<PressableRow
					key={index}
					accessibilityLabel={formatMessage(messages.image, { number: index + 1 })}
					disabled={!path}
					onPress={() =>
						openGalleryPreview({
							images: previewImages,
							startIndex: index,
							source: "Conversation",
						})
					}
				>
					<StoredPicture uri={thumbnailPath} style={styles.picture} />
				</PressableRow>
			))}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	pictures: { flexDirection: "row", flexWrap: "wrap", gap: tokens["space-smaller"] },
	alignedRight: { justifyContent: "flex-end" },
	picture: {
		width: THUMBNAIL_WIDTH,
		height: 100,
		borderRadius: tokens["radius-large"],
		backgroundColor: tokens["color-greyBlue--lightest"],
	},
}));

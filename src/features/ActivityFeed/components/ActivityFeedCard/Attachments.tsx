import { View } from "react-native";
import { useGalleryPreview, useOpenInOtherApp } from "@/components/GalleryPreview";
import { buildThemedStyles, filterImages, ThumbnailList } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import type { ActivityFeedItem } from "../../hooks/useActivityFeedData";

type AttachedFile = NonNullable<ActivityFeedItem["attachments"]>["nodes"][number];

/** An entry's files. Images open in the gallery, other files in another app. */
export function Attachments({ files }: { files: AttachedFile[] }) {
	const styles = useStyles();
	const { openGalleryPreview } = useGalleryPreview();
	const openInOtherApp = useOpenInOtherApp();
	const images = filterImages(files);
	const openFile = (file: AttachedFile) => {
		const imageIndex = images.indexOf(file);
		if (imageIndex === -1) {
			void openInOtherApp(file.url);
			return;
		}
		openGalleryPreview({
			startIndex: imageIndex,
			source: "ActivityFeedCard",
			images: images.map(({ url, thumbnailUrl }) => ({
				path: url,
				thumbnailPath: thumbnailUrl || url,
			})),
		});
	};
	return (
		<View style={styles.files}>
			<ThumbnailList
				files={files}
				createThumbnail={createThumbnail}
				handleOpenFile={({ file }) => openFile(file)}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	files: {
		// In line with the texts, which are beside an icon.
		paddingLeft: tokens["space-base"] + tokens["space-large"] + tokens["space-slim"],
		paddingRight: tokens["space-base"],
		paddingBottom: tokens["space-slim"],
	},
}));

import { View } from "react-native";
import { FormatFileContent } from "./FormatFileContent";
import { useStyles } from "./styles";
import { TessalineFormatFileContext } from "./thumbnails";
import type { FormatFileThumbnailProps } from "./types";
import { useFileTile } from "./useFileTile";

/** A preview of a file at any size. */
export function FormatFileThumbnail({
	size,
	testID,
	onMediaLoadEnd,
	...options
}: FormatFileThumbnailProps) {
	const styles = useStyles();
	const { file, showOverlay, onUploadComplete, thumbnailContext, label } = useFileTile(options);
	return (
		<TessalineFormatFileContext value={thumbnailContext}>
			<View
				accessible
				accessibilityRole="image"
				accessibilityLabel={label}
				testID={testID}
				style={[styles.frame, size]}
			>
				<FormatFileContent
					file={file}
					showOverlay={showOverlay}
					styleInGrid
					skipContainerStyles
					onUploadComplete={onUploadComplete}
					onMediaLoadEnd={onMediaLoadEnd}
				/>
			</View>
		</TessalineFormatFileContext>
	);
}

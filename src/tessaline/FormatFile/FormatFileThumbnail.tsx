import { View } from "react-native";
import { FormatFileContent } from "./FormatFileContent";
import { useStyles } from "./styles";
import { TessalineFormatFileContext } from "./thumbnails";
import type { FormatFileThumbnailProps } from "./types";
import { useTile } from "./useTile";

/** A preview of a file at any size. */
export function FormatFileThumbnail({
	size,
	testID,
	onMediaLoadEnd,
	...options
}: FormatFileThumbnailProps) {
	const styles = useStyles();
	const { file, showOverlay, onUploadComplete, thumbnails, label } = useTile(options);
	return (
		<TessalineFormatFileContext value={thumbnails}>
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

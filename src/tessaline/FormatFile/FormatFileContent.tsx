import { memo } from "react";
import { View } from "react-native";
import { FileView } from "./FileView";
import { MediaView } from "./MediaView";
import { useStyles } from "./styles";
import type { ParsedFile } from "./types";

export interface ContentProps {
	file: ParsedFile;
	showOverlay: boolean;
	styleInGrid: boolean;
	onUploadComplete: () => void;
	onMediaLoadEnd?: () => void;
}

interface FormatFileContentProps extends ContentProps {
	skipContainerStyles?: boolean;
}

/** The tile's content. Memoised, so that it re-renders only when one of its options changes. */
export const FormatFileContent = memo(
	({ skipContainerStyles = false, ...content }: FormatFileContentProps) => {
		const styles = useStyles();
		const view = content.file.isMedia ? <MediaView {...content} /> : <FileView {...content} />;
		if (skipContainerStyles) return view;
		return (
			<View style={[styles.frame, styles.gapBelow, content.styleInGrid && styles.frameInGrid]}>
				{view}
			</View>
		);
	},
);

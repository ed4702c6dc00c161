import { View } from "react-native";
import { Icon } from "../Icon";
import { Text } from "../Text";
import { ErrorIcon } from "./ErrorIcon";
import type { ContentProps } from "./FormatFileContent";
import { mapFileTypeToIconName } from "./parseFile";
import { useStyles } from "./styles";
import { UploadProgress } from "./UploadProgress";

/** A file's type icon above its name. */
export function FileView({ file, showOverlay, styleInGrid, onUploadComplete }: ContentProps) {
	const styles = useStyles();
	const hasIcon = file.showFileTypeIndicator && (styleInGrid || !file.error);
	return (
		<View style={[styles.file, styleInGrid ? styles.fileInGrid : styles.fileFlat]}>
			<View testID="test-file" style={styles.fileIcon}>
				{hasIcon ? <Icon name={mapFileTypeToIconName(file)} size="large" /> : null}
			</View>
			<View style={styles.fileName}>
				<Text level="textSupporting" variation="subdued" maxLines="single">
					{file.name}
				</Text>
			</View>
			{showOverlay && !file.error ? (
				<View
					testID="format-file-progress-bar-container"
					style={[styles.overlay, styles.dimmedOverlay]}
				>
					<UploadProgress file={file} onUploadComplete={onUploadComplete} />
				</View>
			) : null}
			{file.error ? (
				<View
					testID="format-file-error-container"
					style={[styles.overlay, styles.errorOverlay, !styleInGrid && styles.errorOverlayFlat]}
				>
					<ErrorIcon />
				</View>
			) : null}
		</View>
	);
}

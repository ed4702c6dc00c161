import { View } from "react-native";
import { FormatFile, type StoredFile } from "../FormatFile";
import { buildThemedStyles, useTessalineTheme } from "../theme";
import { RowCount, type ThumbnailListProps } from "./types";

/** The images that can be opened. */
export const filterImages = <File extends StoredFile>(files: File[]): File[] =>
	files.filter(({ contentType, url }) => contentType?.includes("image/") && url != null);

/** Files as square tiles. Those that don't fit into the rows are hidden. */
export function ThumbnailList<File extends StoredFile>({
	files,
	rowCount = RowCount.TwoRows,
	handleOpenFile,
	createThumbnail,
}: ThumbnailListProps<File>) {
	const styles = useStyles();
	const { tokens } = useTessalineTheme();
	const imageList = filterImages(files);
	const rowHeight = tokens["space-extravagant"] + tokens["space-small"];
	return (
		<View style={[styles.grid, { maxHeight: rowCount * rowHeight }]}>
			{files.map((file, index) => (
				<FormatFile
					key={`${file.fileName}-${index}`}
					file={file}
					accessibilityLabel={file.fileName ?? undefined}
					styleInGrid
					createThumbnail={createThumbnail}
					onTap={() => handleOpenFile?.({ file, index, imageList })}
				/>
			))}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	grid: {
		flexDirection: "row",
		flexWrap: "wrap",
		marginTop: tokens["space-smaller"],
		overflow: "hidden",
	},
}));

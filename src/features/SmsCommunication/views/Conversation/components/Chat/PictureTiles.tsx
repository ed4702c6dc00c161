import { View } from "react-native";
import { type AddedFile, FileTile } from "@/components/InputFile";
import { buildThemedStyles, ErrorMessageWrapper, Glimmer, tokens } from "@/tessaline";
import { messages } from "./messages";

interface PictureTilesProps {
	files: readonly AddedFile[];
	/** Whether chosen pictures are still being prepared. */
	isPreparing: boolean;
	/** Empty if there is none. */
	error: string;
	onRemove: (file: AddedFile) => void;
}

/** The pictures for the next message, above the input field. */
export function PictureTiles({ files, isPreparing, error, onRemove }: PictureTilesProps) {
	const styles = useStyles();
	if (files.length === 0 && !isPreparing && !error) return null;
	return (
		<ErrorMessageWrapper message={error}>
			<View style={styles.tiles}>
				{isPreparing ? (
					<View style={styles.placeholder}>
						<Glimmer shape="square" width={tokens["space-extravagant"]} />
					</View>
				) : null}
				{files.map((file) => (
					<FileTile
						key={file.uuid}
						file={file}
						texts={tileTexts}
						onStop={onRemove}
						onRemove={onRemove}
					/>
				))}
			</View>
		</ErrorMessageWrapper>
	);
}

const tileTexts = {
	runningUpload: {
		title: messages.cancelFileUpload,
		detail: messages.cancelFileUploadDetail,
		keepLabel: messages.cancelFileUploadCancel,
		stopLabel: messages.cancelFileUploadStop,
	},
	failedUpload: {
		title: messages.failedFileUpload,
		detail: messages.failedFileUploadDetail,
		keepLabel: messages.failedFileUploadCancel,
		stopLabel: messages.failedFileUploadStop,
	},
};

const useStyles = buildThemedStyles((theme) => ({
	tiles: {
		flexDirection: "row",
		flexWrap: "wrap",
		marginBottom: theme["space-small"],
	},
	placeholder: { marginRight: theme["space-small"], marginBottom: theme["space-small"] },
}));

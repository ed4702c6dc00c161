import { memo, type ReactNode } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Checkbox, FormatFile, PressableRow, Text } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import { humanBytesToMb } from "@/utils/format";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { NoteFile } from "../../hooks/useNoteFileList";
import { messages } from "./messages";

interface SelectableRowProps {
	text: string;
	details?: string;
	/** Shown before the texts. It handles its own presses. */
	preview: ReactNode;
	isChosen: boolean;
	/** Without it, the selection can't be changed. */
	onChange?: (isChosen: boolean) => void;
}

/** A file with a checkbox. */
export function SelectableRow({ text, details, preview, isChosen, onChange }: SelectableRowProps) {
	const styles = useStyles();
	const texts = (
		<View style={styles.texts}>
			<Text emphasis="strong" selectable={false}>
				{text}
			</Text>
			{details ? (
				<Text level="textSupporting" variation="subdued">
					{details}
				</Text>
			) : null}
		</View>
	);
	return (
		<View style={styles.row}>
			{preview}
			{onChange ? (
				<PressableRow
					accessibilityRole="checkbox"
					accessibilityLabel={text}
					accessibilityState={{ checked: isChosen }}
					onPress={() => onChange(!isChosen)}
					style={styles.choice}
				>
					{texts}
					<View pointerEvents="none" aria-hidden>
						<Checkbox checked={isChosen} />
					</View>
				</PressableRow>
			) : (
				texts
			)}
		</View>
	);
}

interface NoteFileRowProps {
	file: NoteFile;
	isChosen: boolean;
	onChange: (file: NoteFile, isChosen: boolean) => void;
	onError: () => void;
}

export const NoteFileRow = memo(
	function NoteFileRow({ file, isChosen, onChange, onError }: NoteFileRowProps) {
		const { formatMessage } = useIntl();
		const name = file.fileName || formatMessage(messages.defaultFileName);
		return (
			<SelectableRow
				text={name}
				details={`${humanBytesToMb(file.fileSize)} MB`}
				preview={
					<FormatFile
						file={file}
						styleInGrid
						accessibilityLabel={name}
						createThumbnail={createThumbnail}
						onTap={() => void openExternalUrl({ url: file.url, onError })}
					/>
				}
				isChosen={isChosen}
				onChange={(isNowChosen) => onChange(file, isNowChosen)}
			/>
		);
	},
	// The callbacks are new in each render, but do the same.
	(previousProps, props) =>
		previousProps.file === props.file && previousProps.isChosen === props.isChosen,
);

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
		backgroundColor: tokens["color-surface"],
	},
	choice: { flex: 1, flexDirection: "row", alignItems: "center" },
	texts: { flex: 1, paddingHorizontal: tokens["space-small"] },
}));

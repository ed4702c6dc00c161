/*
 * Shows one file as a row with two separate presses: the preview opens the file's URL, and the
 * rest passes the file and its new state to the parent. The row holds no selection of its own.
 */
import { memo } from "react";
import { useIntl } from "react-intl";
import { FormatFile } from "@/tessaline";
import { createThumbnail } from "@/utils/createThumbnail";
import { humanBytesToMb } from "@/utils/format";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { NoteFile } from "../../hooks/useNoteFileList";
import { messages } from "./messages";
import { SelectableRow } from "./SelectableRow";

interface NoteFileRowProps {
	file: NoteFile;
	isChosen: boolean;
	/**
	 * A row that skips a render keeps the callback from its last one, so the callback must still
	 * work when it is older than the parent's current render.
	 */
	onChange: (file: NoteFile, isChosen: boolean) => void;
	onError: () => void;
}

/** A file of one of the record's notes. */
export const NoteFileRow = memo(
	function NoteFileRow({ file, isChosen, onChange, onError }: NoteFileRowProps) {
		const { formatMessage } = useIntl();
		// Uses || so that an empty name gets the default too, not just a missing one.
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

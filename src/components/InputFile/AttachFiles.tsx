import type { ReactNode } from "react";
import { View } from "react-native";
import type { FileUpload } from "@/providers/FileUpload";
import { Banner, buildThemedStyles } from "@/tessaline";
import { isAdded, type SavedAttachment } from "./attached/attachedFiles";
import { type AttachedFilesOptions, useAttachedFiles } from "./attached/useAttachedFiles";
import { FileTile, type FileTileTexts } from "./FileTile";
import { InputFile, type InputFileProps } from "./InputFile";

type Uploading = `onUpload${string}` | "annotatedImages" | "restoredFiles" | "onFileSelected";

interface AttachFilesProps<Saved>
	extends AttachedFilesOptions<Saved>,
		Omit<InputFileProps, Uploading | "isHidden"> {
	texts: FileTileTexts;
	tileTestID?: string;
	/** Called when an upload was stopped, or a failed file removed. */
	onStopped?: (upload: FileUpload) => void;
	children?: ReactNode;
}

/**
 * Selects, shows, uploads and deletes the files of the surrounding form, which holds them as `AttachedFiles`: a
 * single file, or a grid.
 */
export function AttachFiles<Saved extends SavedAttachment>({
	saved,
	gallerySource,
	onRemoved,
	addsAtEnd,
	isSingle = false,
	track,
	mayStay,
	onArrived,
	onEnded,
	onFailed,
	texts,
	tileTestID,
	onStopped,
	...input
}: AttachFilesProps<Saved>) {
	const styles = useStyles();
	const files = useAttachedFiles({
		saved,
		gallerySource,
		onRemoved,
		addsAtEnd,
		isSingle,
		track,
		mayStay,
		onArrived,
		onEnded,
		onFailed,
	});
	const tiles = files.shown.map((file) => (
		<FileTile
			key={isAdded(file) ? file.uuid : file.id}
			file={file}
			texts={texts}
			isAlone={isSingle}
			testID={tileTestID}
			onPreview={files.preview}
			onRemove={files.remove}
			onStop={(upload) => {
				// The upload may have completed or failed while the question was open.
				if (!files.find(upload)) return;
				onStopped?.(upload);
				files.takeBack(upload);
			}}
		/>
	));
	return (
		<>
			{files.lostFiles ? <Banner type="warning">{files.lostFiles}</Banner> : null}
			<View style={!isSingle && styles.files}>
				<InputFile {...input} {...files.input} isHidden={isSingle && tiles.length > 0} />
				{tiles}
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	files: { flexDirection: "row", flexWrap: "wrap", paddingTop: tokens["space-small"] },
}));

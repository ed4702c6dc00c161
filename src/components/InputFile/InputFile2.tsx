import type { SourceFile } from "@/providers/FileUpload";
import { useLatest } from "@/utils/useLatest";
import { AttachButton } from "./AttachButton";
import { allTypes, type InputFileProps } from "./InputFile";
import { buildSourceFile } from "./selection/pickedFiles";
import { useMediaSelection } from "./selection/useMediaSelection";
import { useSelectionProgress } from "./selectionProgress";
import { useCanAttach, type Validations } from "./useCanAttach";

interface InputFile2Props
	extends Omit<
		InputFileProps,
		| `onUpload${string}`
		| "validations"
		| "getUploadParams"
		| "confirmUpload"
		| "onFileSelected"
		| "autoOpenCamera"
		| "annotatedImages"
		| "onBatchComplete"
		| "restoredFiles"
		| "isHidden"
	> {
	validations?: Validations;
	/** Called with the files of one selection. */
	handleUploadFiles: (files: SourceFile[]) => void;
}

/** The button of `InputFile` without the uploads, for a screen that stores or sends the files itself. */
export function InputFile2({
	allowedTypes = allTypes,
	imageQuality = "original",
	validations,
	onInputError,
	telemetryTag = "unknown",
	handleUploadFiles,
	onSelectionBegin,
	onSelectionEnd,
	...button
}: InputFile2Props) {
	const canAttach = useCanAttach(validations, onInputError);
	const { getMediaSelection, menu } = useMediaSelection({
		allowedTypes,
		imageQuality,
		selectionStyle: button.type ?? "singleSelect",
		maxFiles: validations?.maxFiles?.count,
		telemetryTag,
	});
	const { isSelecting, trackSelection } = useSelectionProgress({
		onSelectionBegin,
		onSelectionEnd,
	});
	// The screen may pass another function by the time the files are ready.
	const latestHandler = useLatest(handleUploadFiles);
	const select = async () => {
		if (!canAttach()) return;
		await trackSelection(async () => {
			const pickedFiles = await getMediaSelection({ onInputError });
			if (pickedFiles) latestHandler.current(pickedFiles.map(buildSourceFile));
		});
	};
	return (
		<>
			<AttachButton {...button} isSelecting={isSelecting} onPress={() => void select()} />
			{menu}
		</>
	);
}

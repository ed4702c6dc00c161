import type { SourceFile } from "@/providers/FileUpload";
import { useLatest } from "@/utils/useLatest";
import { AttachButton } from "./AttachButton";
import { useChoosing } from "./choosing";
import { allTypes, type InputFileProps } from "./InputFile";
import { buildSourceFile } from "./selection/pickedFiles";
import { useMediaSelection } from "./selection/useMediaSelection";
import { useCanAttach, type Validations } from "./useCanAttach";

type Shared = Omit<InputFileProps, `onUpload${string}` | "validations">;

interface InputFile2Props
	extends Omit<
		Shared,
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
	const { isChoosing, choose } = useChoosing({ onSelectionBegin, onSelectionEnd });
	// The screen may pass another function by the time the files are ready.
	const latest = useLatest(handleUploadFiles);
	const select = async () => {
		if (!canAttach()) return;
		await choose(async () => {
			const picked = await getMediaSelection({ onInputError });
			if (picked) latest.current(picked.map(buildSourceFile));
		});
	};
	return (
		<>
			<AttachButton {...button} isChoosing={isChoosing} onPress={() => void select()} />
			{menu}
		</>
	);
}

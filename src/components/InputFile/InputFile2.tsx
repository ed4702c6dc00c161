import type { SourceFile } from "@/providers/FileUpload";
import { AttachButton } from "./AttachButton";
import { allTypes, type InputFileProps } from "./InputFile";
import { buildSourceFile } from "./selection/pickedFiles";
import { useMediaSelection } from "./selection/useMediaSelection";
import { useMayAttach, type Validations } from "./useMayAttach";

type Shared = Omit<InputFileProps, `onUpload${string}` | `onSelection${string}` | "validations">;

interface InputFile2Props
	extends Omit<
		Shared,
		| "getUploadParams"
		| "confirmUpload"
		| "onFileSelected"
		| "autoOpenCamera"
		| "annotatedImages"
		| "onBatchComplete"
	> {
	validations?: Validations;
	/** Gets the files of one selection. */
	handleUploadFiles: (files: SourceFile[]) => void;
}

/** The same button for a screen that keeps or sends the files itself. */
export function InputFile2({
	allowedTypes = allTypes,
	imageQuality = "original",
	validations,
	onInputError,
	telemetryTag = "unknown",
	handleUploadFiles,
	...button
}: InputFile2Props) {
	const mayAttach = useMayAttach(validations, onInputError);
	const { getMediaSelection, menu } = useMediaSelection({
		allowedTypes,
		imageQuality,
		selectionStyle: button.type ?? "singleSelect",
		maxFiles: validations?.maxFiles?.count,
		telemetryTag,
	});
	const select = async () => {
		if (!mayAttach()) return;
		const picked = await getMediaSelection({ onInputError });
		if (picked) handleUploadFiles(picked.map(buildSourceFile));
	};
	return (
		<>
			<AttachButton {...button} onPress={() => void select()} />
			{menu}
		</>
	);
}

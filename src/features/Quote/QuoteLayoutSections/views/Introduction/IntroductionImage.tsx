import { useIntl } from "react-intl";
import { AttachFiles, useDirectUpload } from "@/components/InputFile";
import type { FileUpload } from "@/providers/FileUpload";
import { ErrorMessageWrapper } from "@/tessaline";
import type { SectionFile } from "../../sectionContent";
import { checkImage } from "./checkImage";
import { messages } from "./messages";

interface IntroductionImageProps {
	/** The saved image of the introduction, if it has one. */
	saved: readonly SectionFile[];
	error: string | undefined;
	setError: (error: string | undefined) => void;
}

const images = ["images"] as const;

const texts = {
	image: messages.imageWord,
	runningUpload: {
		title: messages.stopUploadTitle,
		detail: messages.stopUploadDetail,
		keepLabel: messages.keepUploading,
		stopLabel: messages.stopUpload,
	},
};

/** The introduction's only image. */
export function IntroductionImage({ saved, error, setError }: IntroductionImageProps) {
	const { formatMessage } = useIntl();

	function validateFile(file: FileUpload): boolean {
		const { invalidFileType, invalidFileSize } = checkImage(file);
		const found = [
			invalidFileType && formatMessage(messages.invalidFileType, invalidFileType),
			invalidFileSize && formatMessage(messages.invalidFileSize, invalidFileSize),
		].filter(Boolean);
		if (found.length) setError(found.join("\n"));
		return found.length === 0;
	}

	return (
		<ErrorMessageWrapper message={error}>
			<AttachFiles
				{...useDirectUpload()}
				savedFiles={saved}
				isSingle
				allowedTypes={images}
				imageQuality="large"
				telemetryTag="quote_intro"
				accessibilityLabel={formatMessage(messages.imageInputLabel)}
				texts={texts}
				tileTestID="image-input"
				validations={{
					clearValidations: () => setError(undefined),
					maxFiles: { count: 1 },
					validateFile,
				}}
				onInputError={setError}
				// Returning true removes the failed upload, so that the image it was drawn on comes back.
				onUploadFailed={() => {
					setError(formatMessage(messages.uploadFailed));
					return true;
				}}
			/>
		</ErrorMessageWrapper>
	);
}

import { useIntl } from "react-intl";
import { AttachFiles, useDirectUpload } from "@/components/InputFile";
import type { FileUpload } from "@/providers/FileUpload";
import { ErrorMessageWrapper } from "@/tessaline";
import { BYTES_PER_MEGABYTE, IMAGE_TYPES, MAX_IMAGE_MEGABYTES } from "../../imageLimits";
import type { SectionFile } from "../../sectionContent";
import { messages } from "./messages";

interface IntroductionImageProps {
	/** The introduction's saved image, or an empty list. */
	savedImages: readonly SectionFile[];
	error: string | undefined;
	setError: (error: string | undefined) => void;
}

const allowedTypes = ["images"] as const;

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
export function IntroductionImage({ savedImages, error, setError }: IntroductionImageProps) {
	const { formatMessage } = useIntl();
	const uploadTarget = useDirectUpload();

	function validateFile({ type, size }: FileUpload): boolean {
		const problems: string[] = [];
		if (!IMAGE_TYPES.includes(type)) {
			const validTypes = IMAGE_TYPES.map((imageType) => imageType.split("/")[1]).join(", ");
			problems.push(formatMessage(messages.invalidFileType, { validTypes }));
		}
		if (size >= MAX_IMAGE_MEGABYTES * BYTES_PER_MEGABYTE) {
			const maxFileSize = MAX_IMAGE_MEGABYTES;
			problems.push(formatMessage(messages.invalidFileSize, { maxFileSize }));
		}
		if (problems.length > 0) setError(problems.join("\n"));
		return problems.length === 0;
	}

	return (
		<ErrorMessageWrapper message={error}>
			<AttachFiles
				{...uploadTarget}
				savedFiles={savedImages}
				isSingle
				allowedTypes={allowedTypes}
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

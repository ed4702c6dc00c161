/*
 * Sets up the shared `AttachFiles` for adding the phone's files to an e-mail. It keeps no state of
 * its own: the parent decides through `validateFileSize` whether a file fits and shows the errors
 * passed to `onError`.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { AttachFiles, useInternalUpload } from "@/components/InputFile";
import { UploadDestinationsEnum } from "@/graphql/enums";
import { buildThemedStyles } from "@/tessaline";
import { messages } from "./messages";

interface DeviceFilesUploaderProps {
	/**
	 * A call without a text clears the error, which happens when a selection begins and when a
	 * file is removed.
	 */
	onError: (text?: string) => void;
	/** Returns whether a file of this size still fits. */
	validateFileSize: (fileSize: number) => boolean;
}

/**
 * Kept outside the component, so each render passes the same object.
 */
const uploadTexts = { image: messages.image, file: messages.file };

/** Adds files from the phone to the e-mail. */
export function DeviceFilesUploader({ onError, validateFileSize }: DeviceFilesUploaderProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const uploadTarget = useInternalUpload(UploadDestinationsEnum.UPLOADS);
	return (
		<View style={styles.files}>
			<AttachFiles
				{...uploadTarget}
				type="incrementSelect"
				imageQuality="small"
				icon="plus2"
				fullHeight
				telemetryTag="email"
				gallerySource="Email Attachments"
				addsAtEnd
				texts={uploadTexts}
				onSelectionBegin={() => onError()}
				onFileRemoved={() => onError()}
				onInputError={onError}
				isFileAccepted={({ size }) => validateFileSize(size)}
				onUploadFailed={() => {
					// The message is the same whatever made the upload fail.
					onError(formatMessage(messages.uploadErrorMessage));
					return true;
				}}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	files: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-small"] },
}));

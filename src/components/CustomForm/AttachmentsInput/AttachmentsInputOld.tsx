import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { type AddedFile, InputFile, useDirectUpload, useUploads } from "@/components/InputFile";
import { StatusCode } from "@/providers/FileUpload";
import type { AttachmentsAnswer } from "@/providers/FormSubmissionQueue";
import { useRequiredHint } from "../FieldInput/Question";
import { useAnswerRules } from "../FieldInput/useAnswerRules";
import type { AttachmentsFieldProps } from "./AttachmentsField";
import { AttachmentsInput } from "./AttachmentsInput";
import { FileRenderer } from "./attachmentTiles";
import { messages } from "./messages";
import { useAttachmentsAnswer } from "./useAttachmentsAnswer";

const doNothing = () => undefined;

/**
 * Photos that the form sends itself. It waits for them with `useSaveAfterUploads`, or the answer would lack them.
 * Despite its name, it is in use: for requests, and for a visit's form without the upload queue.
 */
export function AttachmentsInputOld({ field, name, label, showRequired }: AttachmentsFieldProps) {
	const { formatMessage } = useIntl();
	const { getValues } = useFormContext();
	const { validate } = useAnswerRules(name, Boolean(field.isRequired));
	const noFailedUploads = ({ attachmentsToAdd = [] }: AttachmentsAnswer = {}) =>
		attachmentsToAdd.every(({ status }) => status !== StatusCode.Failed) ||
		formatMessage(messages.uploadError);
	const {
		addedPhotos,
		existingAttachments,
		attachmentLimit,
		updateAnswer,
		openPreview,
		validationError,
		inputError,
		showInputError,
		clearInputError,
	} = useAttachmentsAnswer<AddedFile>({
		name,
		field,
		validations: { validate: { ...validate, noFailedUploads } },
	});
	const missingText = useRequiredHint(name, showRequired);
	const uploads = useUploads(
		{
			addedFiles: addedPhotos,
			readFiles: () => getValues(name)?.attachmentsToAdd,
			writeFiles: (attachmentsToAdd) => updateAnswer({ attachmentsToAdd }),
		},
		{ addsAtEnd: true },
	);
	const uploadTarget = useDirectUpload();
	const removePhoto = (uploadId: string) => {
		const file = uploads.findFile({ uuid: uploadId });
		if (file) uploads.removeFile(file);
	};
	const numberOfAttachedFiles = existingAttachments.length + addedPhotos.length;
	const handleInputError = (message: string) => showInputError(message, numberOfAttachedFiles);

	return (
		<AttachmentsInput.Provider
			value={{
				label,
				missingText,
				attachmentLimit,
				numberOfAttachedFiles,
				existingAttachments,
				upload: doNothing,
				handleInputFileError: handleInputError,
				handleOpenImagePreview: (image) => openPreview(image, addedPhotos, removePhoto),
				removeNewAttachment: removePhoto,
				retryUpload: doNothing,
				errorMessage: inputError ?? uploads.lostFilesMessage ?? validationError,
			}}
		>
			<AttachmentsInput.Footer>
				<AttachmentsInput.Header />
				<AttachmentsInput.Body>
					<InputFile
						{...uploadTarget}
						{...uploads.inputProps}
						name={name}
						allowedTypes={["images"]}
						type="multiSelect"
						imageQuality="small"
						icon="camera"
						fullHeight
						telemetryTag="job_form"
						validations={{
							clearValidations: clearInputError,
							maxFiles: {
								count: attachmentLimit - numberOfAttachedFiles,
								customErrorMessage: formatMessage(messages.maxFilesError),
							},
						}}
						onInputError={handleInputError}
					/>
					<AttachmentsInput.ExistingList />
					{addedPhotos.map((file) => (
						<FileRenderer
							key={file.uuid}
							file={file}
							onPreviewPress={(image) => openPreview(image, addedPhotos, removePhoto)}
							removeFile={({ uuid }) => removePhoto(uuid)}
							retryFile={() => uploads.uploadAgain(file)}
						/>
					))}
				</AttachmentsInput.Body>
			</AttachmentsInput.Footer>
		</AttachmentsInput.Provider>
	);
}

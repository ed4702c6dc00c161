import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { type AddedFile, InputFile, useDirectUpload, useUploads } from "@/components/InputFile";
import { StatusCode } from "@/providers/FileUpload";
import type { AttachmentsAnswer } from "@/providers/FormSubmissionQueue";
import { useRequiredHint } from "../FieldInput/Question";
import { useAnswerRules } from "../FieldInput/useAnswerRules";
import type { AttachmentsFieldProps } from "./AttachmentsField";
import { AttachmentsInput } from "./AttachmentsInput";
import { messages } from "./messages";
import { FileRenderer } from "./tiles";
import { useAttachmentsAnswer } from "./useAttachmentsAnswer";

const doNothing = () => undefined;

/**
 * Photos that the form sends itself. It waits for them with `useFilesFirst`, or the answer would lack them.
 * Despite its name, it is in use: for requests, and for a visit's form without the upload queue.
 */
export function AttachmentsInputOld({ field, name, label, showRequired }: AttachmentsFieldProps) {
	const { formatMessage } = useIntl();
	const { getValues } = useFormContext();
	const { validate } = useAnswerRules(name, Boolean(field.isRequired));
	const { added, existing, attachmentLimit, write, preview, ...attachmentsAnswer } =
		useAttachmentsAnswer<AddedFile>({
			name,
			field,
			validations: {
				validate: {
					...validate,
					arrived: ({ attachmentsToAdd = [] }: AttachmentsAnswer = {}) =>
						attachmentsToAdd.every(({ status }) => status !== StatusCode.Failed) ||
						formatMessage(messages.uploadError),
				},
			},
		});
	const uploads = useUploads(
		{
			added,
			read: () => getValues(name)?.attachmentsToAdd,
			write: (attachmentsToAdd) => write({ attachmentsToAdd }),
		},
		{ addsAtEnd: true },
	);
	const uploadTarget = useDirectUpload();
	const removePhoto = (uploadId: string) => {
		const file = uploads.find({ uuid: uploadId });
		if (file) uploads.remove(file);
	};
	const photoCount = existing.length + added.length;
	const refuse = (message: string) => attachmentsAnswer.refuse(message, photoCount);

	return (
		<AttachmentsInput.Provider
			value={{
				label,
				missingText: useRequiredHint(name, showRequired),
				attachmentLimit,
				numberOfAttachedFiles: photoCount,
				existingAttachments: existing,
				upload: doNothing,
				handleInputFileError: refuse,
				handleOpenImagePreview: (image) => preview(image, added, removePhoto),
				removeNewAttachment: removePhoto,
				retryUpload: doNothing,
				errorMessage: attachmentsAnswer.inputError ?? uploads.lostFiles ?? attachmentsAnswer.error,
			}}
		>
			<AttachmentsInput.Footer>
				<AttachmentsInput.Header />
				<AttachmentsInput.Body>
					<InputFile
						{...uploadTarget}
						{...uploads.input}
						name={name}
						allowedTypes={["images"]}
						type="multiSelect"
						imageQuality="small"
						icon="camera"
						fullHeight
						telemetryTag="job_form"
						validations={{
							clearValidations: attachmentsAnswer.clearInputError,
							maxFiles: {
								count: attachmentLimit - photoCount,
								customErrorMessage: formatMessage(messages.maxFilesError),
							},
						}}
						onInputError={refuse}
					/>
					<AttachmentsInput.ExistingList />
					{added.map((file) => (
						<FileRenderer
							key={file.uuid}
							file={file}
							onPreviewPress={(image) => preview(image, added, removePhoto)}
							removeFile={({ uuid }) => removePhoto(uuid)}
							retryFile={() => uploads.uploadAgain(file)}
						/>
					))}
				</AttachmentsInput.Body>
			</AttachmentsInput.Footer>
		</AttachmentsInput.Provider>
	);
}

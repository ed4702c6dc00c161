import { useEffect, useRef } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { messages as fileMessages } from "@/components/InputFile/messages";
import { commonMessages } from "@/intl";
import {
	buildManagedFiles,
	type FileUpload,
	isNeededBySave,
	type SourceFile,
	useFileUploadManagerRef,
	useFileUploadsOfField,
} from "@/providers/FileUpload";
import type { AttachmentsAnswer } from "@/providers/FormSubmissionQueue";
import { showToast } from "@/tessaline";
import { useRequiredHint } from "../FieldInput/Question";
import { useAnswerRules } from "../FieldInput/useAnswerRules";
import type { AttachmentsFieldProps } from "./AttachmentsField";
import { AttachmentsInput } from "./AttachmentsInput";
import { messages } from "./messages";
import { useAttachmentsAnswer } from "./useAttachmentsAnswer";

/** Only the id: the queue has the rest, and an upload's progress must not count as a change of the answer. */
const toAnswer = ({ uuid }: FileUpload) => ({ uuid });

/** Says once that the photos wait for a better connection: each further attempt loses it again. */
function useFailingConnectionToast(isConnectionFailing: boolean): void {
	const { formatMessage } = useIntl();
	const hasShownToast = useRef(false);
	useEffect(() => {
		if (!isConnectionFailing || hasShownToast.current) return;
		hasShownToast.current = true;
		showToast({ message: formatMessage(fileMessages.waitingForLine), bottomTabsVisible: true });
	}, [isConnectionFailing, formatMessage]);
}

/** The queue holds the photos, and the form's answer follows it, even after both were restored at a restart. */
export function QueuedAttachments({ field, name, label, showRequired }: AttachmentsFieldProps) {
	const { formatMessage } = useIntl();
	const manager = useFileUploadManagerRef();
	const { getValues } = useFormContext();
	const validations = useAnswerRules(name, Boolean(field.isRequired));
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
	} = useAttachmentsAnswer({ name, field, validations });
	const missingText = useRequiredHint(name, showRequired);

	const { uploadOriginFormId, formId } = getValues();
	const origin = { formId: uploadOriginFormId ?? formId ?? "", fieldId: name };
	const { uploads, isRestored, isOnlyInMemory, isConnectionFailing } = useFileUploadsOfField(
		origin,
		addedPhotos.map(({ uuid }) => uuid),
	);
	useFailingConnectionToast(isConnectionFailing);

	const removeFromQueue = (uploadId: string) => manager.send({ type: "REMOVE_FILE", uploadId });
	const removePhoto = (uploadId: string) => {
		// An earlier save still needs this photo. It is removed when the next save replaces that one.
		if (!isNeededBySave(manager, uploadId)) return removeFromQueue(uploadId);
		// Read now: the viewer may have deleted others since it was opened.
		const { attachmentsToAdd = [] } = getValues(name) as AttachmentsAnswer;
		updateAnswer({ attachmentsToAdd: attachmentsToAdd.filter(({ uuid }) => uuid !== uploadId) });
	};

	const uploadAnswers = uploads.map(toAnswer);
	/** The queue has been restored, and has other photos than the form. */
	const isAnswerOutdated =
		isRestored && JSON.stringify(uploadAnswers) !== JSON.stringify(addedPhotos);
	// biome-ignore lint/correctness/useExhaustiveDependencies: whenever they differ
	useEffect(() => {
		if (isAnswerOutdated) updateAnswer({ attachmentsToAdd: uploadAnswers });
	}, [isAnswerOutdated, uploads]);

	// Photos that the service has stored no longer need space on the phone.
	const storedFileKeys = (field.attachments?.nodes ?? []).map(({ file }) => file.key).join();
	// biome-ignore lint/correctness/useExhaustiveDependencies: when the stored photos change
	useEffect(() => {
		const keys = storedFileKeys.split(",");
		for (const { uuid, key } of uploads) if (key && keys.includes(key)) removeFromQueue(uuid);
	}, [storedFileKeys]);

	const numberOfAttachedFiles = existingAttachments.length + uploads.length;
	function upload(files: SourceFile[]) {
		// Browsers ignore the limit on selected files.
		const acceptedFiles = files.slice(0, attachmentLimit - numberOfAttachedFiles);
		clearInputError();
		if (acceptedFiles.length < files.length)
			showInputError(formatMessage(messages.maxFilesError), numberOfAttachedFiles);
		manager.send({ type: "ADD_FILES", files: buildManagedFiles(acceptedFiles, origin) });
	}

	const storageError = isOnlyInMemory ? formatMessage(commonMessages.phoneIsFull) : undefined;
	return (
		<AttachmentsInput
			label={label}
			missingText={missingText}
			attachmentLimit={attachmentLimit}
			numberOfAttachedFiles={numberOfAttachedFiles}
			existingAttachments={existingAttachments}
			newAttachments={uploads}
			upload={upload}
			handleInputFileError={(message) => showInputError(message, numberOfAttachedFiles)}
			handleOpenImagePreview={(image) => openPreview(image, uploads, removePhoto)}
			removeNewAttachment={(uploadId) => {
				clearInputError();
				removePhoto(uploadId);
			}}
			retryUpload={(uploadId) => manager.send({ type: "RETRY_UPLOAD", uploadId })}
			errorMessage={inputError ?? validationError ?? storageError}
		/>
	);
}

import isEqual from "fast-deep-equal";
import { useEffect, useRef } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { messages as fileMessages } from "@/components/InputFile/messages";
import { commonMessages } from "@/intl";
import {
	buildManagedFiles,
	type FileUpload,
	isNeeded,
	type SourceFile,
	useFileUploadManagerRef,
	useFileUploadsOfField,
} from "@/providers/FileUpload";
import type { AttachmentsAnswer } from "@/providers/FormSubmissionQueue";
import type { FormItemFields } from "@/providers/FormSubmissionQueue/questions";
import { showToast } from "@/tessaline";
import { useRequiredHint } from "../FieldInput/Question";
import { useAnswerRules } from "../FieldInput/useAnswerRules";
import { AttachmentsInput } from "./AttachmentsInput";
import { AttachmentsInputOld } from "./AttachmentsInputOld";
import { messages } from "./messages";
import { useAttachmentsAnswer } from "./useAttachmentsAnswer";

export interface AttachmentsFieldProps {
	field: FormItemFields;
	name: string;
	label: string;
	/** Shows that a photo is missing. */
	showRequired: boolean;
}

/** A question that is answered with photos. */
export const AttachmentsField = ({
	fileUploadContextEnabled = false,
	...props
}: AttachmentsFieldProps & { fileUploadContextEnabled?: boolean }) =>
	fileUploadContextEnabled ? <QueuedAttachments {...props} /> : <AttachmentsInputOld {...props} />;

/** Only the id: the queue has the rest, and an upload's progress must not count as a change of the answer. */
const toAnswer = ({ uuid }: FileUpload) => ({ uuid });

/** The queue holds the photos, and the form's answer follows it, even after both were restored at a restart. */
function QueuedAttachments({ field, name, label, showRequired }: AttachmentsFieldProps) {
	const { formatMessage } = useIntl();
	const manager = useFileUploadManagerRef();
	const { getValues } = useFormContext();
	const validations = useAnswerRules(name, Boolean(field.isRequired));
	const { added, existing, attachmentLimit, write, preview, ...attachmentsAnswer } =
		useAttachmentsAnswer({
			name,
			field,
			validations,
		});

	const { uploadOriginFormId, formId } = getValues();
	const origin = { formId: uploadOriginFormId ?? formId ?? "", fieldId: name };
	const { uploads, isRestored, isOnlyInMemory, hasNoLine } = useFileUploadsOfField(
		origin,
		added.map(({ uuid }) => uuid),
	);
	/** Told once: each further attempt loses the line again. */
	const hasShownToast = useRef(false);
	useEffect(() => {
		if (!hasNoLine || hasShownToast.current) return;
		hasShownToast.current = true;
		showToast({ message: formatMessage(fileMessages.waitingForLine), bottomTabsVisible: true });
	}, [hasNoLine, formatMessage]);
	const removeFromQueue = (uploadId: string) => manager.send({ type: "REMOVE_FILE", uploadId });
	const removePhoto = (uploadId: string) => {
		// An earlier save still needs this photo. It is removed when the next save replaces that one.
		if (!isNeeded(manager, uploadId)) return removeFromQueue(uploadId);
		// Read now: the viewer may have deleted others since it was opened.
		const { attachmentsToAdd = [] } = getValues(name) as AttachmentsAnswer;
		write({ attachmentsToAdd: attachmentsToAdd.filter(({ uuid }) => uuid !== uploadId) });
	};

	const uploadAnswers = uploads.map(toAnswer);
	const isAnswerOutdated =
		isRestored && !isEqual(JSON.stringify(uploadAnswers), JSON.stringify(added));
	// biome-ignore lint/correctness/useExhaustiveDependencies: whenever they differ
	useEffect(() => {
		if (isAnswerOutdated) write({ attachmentsToAdd: uploadAnswers });
	}, [isAnswerOutdated, uploads]);

	// Photos that the service has stored no longer need space on the phone.
	const storedFileKeys = (field.attachments?.nodes ?? []).map(({ file }) => file.key).join();
	// biome-ignore lint/correctness/useExhaustiveDependencies: when the stored photos change
	useEffect(() => {
		const keys = storedFileKeys.split(",");
		for (const { uuid, key } of uploads) if (key && keys.includes(key)) removeFromQueue(uuid);
	}, [storedFileKeys]);

	const photoCount = existing.length + uploads.length;
	function upload(files: SourceFile[]) {
		// Browsers ignore the limit on selected files.
		const acceptedFiles = files.slice(0, attachmentLimit - photoCount);
		attachmentsAnswer.clearInputError();
		if (acceptedFiles.length < files.length)
			attachmentsAnswer.refuse(formatMessage(messages.maxFilesError), photoCount);
		manager.send({ type: "ADD_FILES", files: buildManagedFiles(acceptedFiles, origin) });
	}

	return (
		<AttachmentsInput
			label={label}
			missingText={useRequiredHint(name, showRequired)}
			attachmentLimit={attachmentLimit}
			numberOfAttachedFiles={photoCount}
			existingAttachments={existing}
			newAttachments={uploads}
			upload={upload}
			handleInputFileError={(message) => attachmentsAnswer.refuse(message, photoCount)}
			handleOpenImagePreview={(image) => preview(image, uploads, removePhoto)}
			removeNewAttachment={(uploadId) => {
				attachmentsAnswer.clearInputError();
				removePhoto(uploadId);
			}}
			retryUpload={(uploadId) => manager.send({ type: "RETRY_UPLOAD", uploadId })}
			errorMessage={
				attachmentsAnswer.inputError ??
				attachmentsAnswer.error ??
				(isOnlyInMemory ? formatMessage(commonMessages.phoneIsFull) : undefined)
			}
		/>
	);
}

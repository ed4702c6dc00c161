import { useApolloClient } from "@apollo/client/react";
import { useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { type AddedFile, InputFile, useRestoredFiles } from "@/components/InputFile";
import { files } from "@/platform/files";
import {
	directUploadComplete,
	directUploadCreate,
	type FileUpload,
	StatusCode,
	type UploadItem,
} from "@/providers/FileUpload";
import type { AttachmentsAnswer } from "@/providers/FormSubmissionQueue";
import { useMissing } from "../FieldInput/Question";
import { useAnswerRules } from "../FieldInput/useAnswerRules";
import type { AttachmentsFieldProps } from "./AttachmentsField";
import { AttachmentsInput } from "./AttachmentsInput";
import { messages } from "./messages";
import { FileRenderer } from "./tiles";
import { useAttachmentsAnswer } from "./useAttachmentsAnswer";

const nothing = () => undefined;

/**
 * Photos that the form itself sends: it can't be saved before they have arrived, or the service would get
 * an answer without them.
 */
export function AttachmentsInputOld({ field, name, label, isMissable }: AttachmentsFieldProps) {
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const [inputError, setInputError] = useState<string>();
	const [retried, setRetried] = useState<readonly UploadItem[]>([]);
	const { validate } = useAnswerRules(name, Boolean(field.isRequired));
	const { added, existing, error, attachmentLimit, changeAdded, preview } =
		useAttachmentsAnswer<AddedFile>({
			name,
			field,
			validations: {
				validate: {
					...validate,
					arrived({ attachmentsToAdd = [] }: AttachmentsAnswer = {}) {
						const has = (wanted: (status: StatusCode) => boolean) =>
							attachmentsToAdd.some(({ status = StatusCode.Pending }) => wanted(status));
						if (has((status) => status <= StatusCode.InProgress))
							return formatMessage(messages.uploadInProgress);
						if (has((status) => status === StatusCode.Failed))
							return formatMessage(messages.uploadError);
						return true;
					},
				},
			},
		});
	const { knowFile, restoredFiles, lostFiles } = useRestoredFiles(added, changeAdded);
	const getUploadParams = useMemo(() => directUploadCreate(client), [client]);

	const write = (upload: FileUpload) =>
		changeAdded((all) => all.map((file) => (file.uuid === upload.uuid ? upload : file)));
	const remove = (uploadId: string) => {
		added.find(({ uuid }) => uuid === uploadId)?.cancel?.();
		changeAdded((all) => all.filter(({ uuid }) => uuid !== uploadId));
	};
	async function retry(file: FileUpload) {
		const { name: fileName, type, size, sourcePath } = file;
		file.cancel?.();
		const content = await files.find(sourcePath);
		if (content)
			setRetried([{ sourceFile: { ...content, name: fileName, type, size }, fileUpload: file }]);
	}
	const count = existing.length + added.length;

	return (
		<AttachmentsInput.Provider
			value={{
				label,
				missingText: useMissing(name, isMissable),
				attachmentLimit,
				numberOfAttachedFiles: count,
				existingAttachments: existing,
				upload: nothing,
				handleInputFileError: setInputError,
				handleOpenImagePreview: (image) => preview(image, added, remove),
				removeNewAttachment: remove,
				retryUpload: nothing,
				errorMessage: inputError ?? lostFiles ?? error,
			}}
		>
			<AttachmentsInput.Footer>
				<AttachmentsInput.Header />
				<AttachmentsInput.Body>
					<InputFile
						allowedTypes={["images"]}
						type="multiSelect"
						imageQuality="small"
						icon="camera"
						fullHeight
						telemetryTag="job_form"
						getUploadParams={getUploadParams}
						confirmUpload={async ({ key = "" }) => ({
							newBlobId: (await directUploadComplete(key, client))?.directUpload?.id,
						})}
						restoredFiles={retried.length ? retried : restoredFiles}
						validations={{
							clearValidations: () => setInputError(undefined),
							maxFiles: {
								count: attachmentLimit - count,
								customErrorMessage: formatMessage(messages.maxFilesError),
							},
						}}
						onInputError={setInputError}
						onFileSelected={(upload) => {
							knowFile(upload);
							changeAdded((all) => [...all, upload]);
						}}
						onUploadWaiting={write}
						onUploadStart={write}
						onUploadProgress={write}
						// A failure is first reported here too, without any progress.
						onUploadComplete={(upload) => upload.progress === 1 && write(upload)}
						onUploadError={write}
					/>
					<AttachmentsInput.ExistingList />
					{added.map((file) => (
						<FileRenderer
							key={file.uuid}
							file={file}
							onPreviewPress={(image) => preview(image, added, remove)}
							removeFile={({ uuid }) => remove(uuid)}
							retryFile={(failed) => void retry(failed)}
						/>
					))}
				</AttachmentsInput.Body>
			</AttachmentsInput.Footer>
		</AttachmentsInput.Provider>
	);
}

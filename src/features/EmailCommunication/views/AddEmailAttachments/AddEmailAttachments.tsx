import { useMutation } from "@apollo/client/react";
import { useContext, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import { type AttachedFiles, useSaveAfterUploads } from "@/components/InputFile";
import { useModalTitle } from "@/components/NavigationHeader";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { navigateBack, useParams } from "@/navigation/routes";
import {
	type FormBannerErrors,
	type FormHandle,
	type FormSubmitError,
	FormSubmitErrorType,
} from "@/tessaline";
import { AttachmentFilesContext, type ChosenNoteFile, type DeviceAttachment } from "../../context";
import { CREATE_EMAIL_ATTACHMENTS } from "../../hooks/documents";
import { FileAttachments } from "./FileAttachments";
import { messages } from "./messages";

export interface AttachmentValues extends AttachedFiles {
	noteFiles: ChosenNoteFile[];
	attachPdf: boolean;
}

/** Selects the attachments of an e-mail. They take effect only when all of them are saved. */
export function AddEmailAttachments() {
	const { formatMessage } = useIntl();
	const { workflowObject } = useParams("AddEmailAttachments");
	const { files, setFiles } = useContext(AttachmentFilesContext);
	const [register] = useMutation(CREATE_EMAIL_ATTACHMENTS);
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>({});
	const form = useRef<FormHandle<AttachmentValues>>(null);
	const uploads = useSaveAfterUploads(form);
	useModalTitle(formatMessage(messages.addEmailAttachmentsHeader));

	/** Registers the new files. Resolves with the service's ids by our own. */
	async function registerFiles(added: readonly DeviceAttachment[]): Promise<Map<string, string>> {
		if (added.length === 0) return new Map();
		const { data } = await apolloFormSubmitPromise(() =>
			register({
				variables: {
					attachments: added.map(({ uuid, name, uploadUrl = "" }) => ({
						fileName: name,
						url: uploadUrl,
						clientReference: uuid,
					})),
				},
			}),
		);
		const known = data?.emailAttachments ?? [];
		return new Map(known.map(({ id, clientReference }) => [clientReference, id]));
	}

	const save = async ({ attachmentsToAdd, noteFiles, attachPdf }: AttachmentValues) => {
		const all: DeviceAttachment[] = attachmentsToAdd;
		const added = all.filter(({ deviceFileId }) => !deviceFileId);
		const refuse = (message: string): FormSubmitError => ({
			errorType: FormSubmitErrorType.UserError,
			userErrors: { attachments: message },
		});
		const ids = await registerFiles(added);
		const deviceFiles = all.map((file) => ({
			...file,
			deviceFileId: file.deviceFileId ?? ids.get(file.uuid),
		}));
		if (deviceFiles.some(({ deviceFileId }) => !deviceFileId))
			throw refuse(formatMessage(messages.uploadErrorMessage));
		setFiles({ deviceFiles, attachmentNoteFiles: noteFiles, attachPdf });
	};

	return (
		<Form<AttachmentValues>
			formRef={form}
			scrollEnabled={false}
			initialValues={{
				attachmentsToAdd: [...files.deviceFiles],
				attachmentsToDelete: [],
				noteFiles: [...files.attachmentNoteFiles],
				attachPdf: files.attachPdf,
			}}
			bannerErrors={uploads.bannerErrors ?? bannerErrors}
			onBeforeSubmit={uploads.isReadyToSave}
			onSubmit={save}
			onSubmitError={(error: FormSubmitError) => {
				if (error.errorType === FormSubmitErrorType.NetworkError)
					return setBannerErrors({ networkError: error.networkErrors });
				const told = Object.values(error.userErrors ?? {});
				setBannerErrors({
					bannerError: {
						title: formatMessage(messages.serverValidationError, { numErrors: told.length }),
						messages: told,
					},
				});
			}}
			onSubmitSuccess={() => navigateBack()}
		>
			<FileAttachments
				workflowObject={workflowObject}
				onError={(text) => setBannerErrors(text ? { bannerError: { title: text } } : {})}
			/>
		</Form>
	);
}

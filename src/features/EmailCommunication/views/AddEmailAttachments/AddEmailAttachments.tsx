/*
 * Runs the screen on which an e-mail's attachments are chosen. The form starts with copies of the
 * lists in the context, so leaving without saving changes nothing there. On submit,
 * `uploads.isReadyToSave` comes first; `save` then registers new uploads, writes the whole
 * selection back to the context, and the screen closes. A failed save ends in a banner, unless the
 * uploads have a banner of their own, which takes precedence.
 */
import { useMutation } from "@apollo/client/react";
import { useContext, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Form, getBannerErrors } from "@/components/Form";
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
	const [createAttachments] = useMutation(CREATE_EMAIL_ATTACHMENTS);
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>({});
	const formRef = useRef<FormHandle<AttachmentValues>>(null);
	const uploads = useSaveAfterUploads(formRef);
	useModalTitle(formatMessage(messages.addEmailAttachmentsHeader));

	/** Registers the new files. Resolves with the service's ids by our own. */
	async function registerFiles(
		newFiles: readonly DeviceAttachment[],
	): Promise<Map<string, string>> {
		// Saving only note files, or files registered earlier, needs no request.
		if (newFiles.length === 0) return new Map();
		// The `uuid` travels as `clientReference`, so the answer is matched by reference and its
		// order doesn't matter.
		const attachments = newFiles.map(({ uuid, name, uploadUrl = "" }) => ({
			fileName: name,
			url: uploadUrl,
			clientReference: uuid,
		}));
		const { data } = await apolloFormSubmitPromise(() =>
			createAttachments({ variables: { attachments } }),
		);
		// Missing data gives an empty map, which the check in `save` turns into an error.
		const registeredFiles = data?.emailAttachments ?? [];
		return new Map(registeredFiles.map(({ id, clientReference }) => [clientReference, id]));
	}

	async function save({ attachmentsToAdd, noteFiles, attachPdf }: AttachmentValues) {
		const selectedFiles: DeviceAttachment[] = attachmentsToAdd;
		// A file with a `deviceFileId` was registered by an earlier save and isn't registered
		// again.
		const newFiles = selectedFiles.filter(({ deviceFileId }) => !deviceFileId);
		const registeredIds = await registerFiles(newFiles);
		// If file "a" already has id "1" and new file "b" was registered as "9", the result is "a"
		// with "1" and "b" with "9", in the order of selection.
		const deviceFiles = selectedFiles.map((file) => ({
			...file,
			deviceFileId: file.deviceFileId ?? registeredIds.get(file.uuid),
		}));
		// One file without an id fails the whole save before `setFiles`, so the context never
		// receives part of a selection.
		const areAllRegistered = deviceFiles.every(({ deviceFileId }) => deviceFileId);
		if (!areAllRegistered) {
			const error: FormSubmitError = {
				errorType: FormSubmitErrorType.UserError,
				userErrors: { attachments: formatMessage(messages.uploadErrorMessage) },
			};
			throw error;
		}
		setFiles({ deviceFiles, attachmentNoteFiles: noteFiles, attachPdf });
	}

	function showSaveError(error: FormSubmitError): void {
		// Some submit errors carry no `userErrors`; the title is then formatted with a count of 0.
		const userErrors = "userErrors" in error ? error.userErrors : {};
		const numErrors = Object.keys(userErrors).length;
		const title = formatMessage(messages.serverValidationError, { numErrors });
		setBannerErrors(getBannerErrors(error, title));
	}

	return (
		<Form<AttachmentValues>
			formRef={formRef}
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
			onSubmitError={showSaveError}
			onSubmitSuccess={() => navigateBack()}
		>
			<FileAttachments
				workflowObject={workflowObject}
				onError={(text) => setBannerErrors(text ? { bannerError: { title: text } } : {})}
			/>
		</Form>
	);
}

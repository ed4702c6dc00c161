import { type AddedFile, useUploads } from "@/components/InputFile";
import { type FileUpload, StatusCode } from "@/providers/FileUpload";
import { useSessionList } from "../../../../hooks/useSessionList";

interface UnsentPicture {
	conversationId: string;
	file: AddedFile;
}

const getFile = ({ file }: UnsentPicture): AddedFile => file;

/**
 * The pictures for the next message of each conversation, newest first. They are kept while the user is on another
 * screen, and are in one list so that an upload finds its picture after a change of the recipient.
 */
export const useUnsentPictures = () => useSessionList<UnsentPicture>("unsent pictures");

/** The attachments of one conversation's next message, which are all pictures, and their uploads. */
export function useAttachmentsUpload(
	conversationId: string,
	onUploadFailed: (upload: FileUpload) => void,
) {
	const {
		entries: allPictures,
		changeEntries: changePictures,
		readEntries: readPictures,
	} = useUnsentPictures();
	const files = allPictures
		.filter((picture) => picture.conversationId === conversationId)
		.map(getFile);

	/** Gets the files of all conversations, as `readFiles` returns them. New ones belong to this conversation. */
	const writeFiles = (newFiles: AddedFile[]) =>
		changePictures((pictures) =>
			newFiles.map((file) => {
				const picture = pictures.find((other) => other.file.uuid === file.uuid);
				return { conversationId: picture?.conversationId ?? conversationId, file };
			}),
		);
	const uploads = useUploads(
		{ addedFiles: files, readFiles: () => readPictures().map(getFile), writeFiles },
		{ outlivesScreen: true, onUploadFailed },
	);

	return {
		files,
		inputProps: uploads.inputProps,
		removeNewAttachment: uploads.removeFile,
		completedAttachments: files.filter(({ status }) => status === StatusCode.Completed),
		/** Attaches the uploaded pictures of a text that couldn't be sent again. */
		restoreAttachments: (sentFiles: readonly AddedFile[]) =>
			changePictures((pictures) => [
				...sentFiles.map((file) => ({ conversationId, file })),
				...pictures,
			]),
		/** Removes the uploaded pictures, since the message was sent with them. Failed ones stay. */
		clearAttachments: () =>
			changePictures((pictures) =>
				pictures.filter(
					(picture) =>
						picture.conversationId !== conversationId ||
						picture.file.status !== StatusCode.Completed,
				),
			),
	};
}

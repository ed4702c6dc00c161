import { type AddedFile, useUploads } from "@/components/InputFile";
import { type FileUpload, StatusCode } from "@/providers/FileUpload";
import { useSessionList } from "../../../../hooks/useSessionList";

interface UnsentPicture {
	conversationId: string;
	file: AddedFile;
}

const fileOf = ({ file }: UnsentPicture) => file;

/**
 * The pictures for the next message of each conversation, newest first. They are kept while the user is on another
 * screen, and are in one list so that an upload finds its picture after a change of the recipient.
 */
export const useUnsentPictures = () => useSessionList<UnsentPicture>("unsent pictures");

export function useAttachmentsUpload(
	conversationId: string,
	onFailed: (upload: FileUpload) => void,
) {
	const [pictures, change, read] = useUnsentPictures();
	const fields = pictures.filter((one) => one.conversationId === conversationId).map(fileOf);
	const writeFiles = (files: AddedFile[]) =>
		change((all) =>
			files.map((file) => {
				const known = all.find((one) => one.file.uuid === file.uuid);
				return { conversationId, ...known, file };
			}),
		);
	const uploads = useUploads(
		{ addedFiles: fields, readFiles: () => read().map(fileOf), writeFiles },
		{ outlivesScreen: true, onUploadFailed: (upload) => void onFailed(upload) },
	);
	return {
		fields,
		input: uploads.inputProps,
		removeNewAttachment: uploads.removeFile,
		completedAttachments: () => fields.filter(({ status }) => status === StatusCode.Completed),
		/** Attaches pictures again that were uploaded for a text. */
		putBack: (files: readonly AddedFile[]) =>
			change((all) => [...files.map((file) => ({ conversationId, file })), ...all]),
		/** Removes those that were sent; failed ones stay. */
		clearAttachments: () =>
			change((all) =>
				all.filter(
					(one) =>
						one.conversationId !== conversationId || one.file.status !== StatusCode.Completed,
				),
			),
	};
}

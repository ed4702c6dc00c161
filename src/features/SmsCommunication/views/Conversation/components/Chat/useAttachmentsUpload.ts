import { type AddedFile, useUploads } from "@/components/InputFile";
import { type FileUpload, StatusCode } from "@/providers/FileUpload";
import { useSessionList } from "../../../../hooks/useSessionList";

interface Events {
	onWaiting: () => void;
	onFailed: (upload: FileUpload) => void;
}

/** The pictures for the next message, newest first. They are kept while the user is on another screen. */
export function useAttachmentsUpload(conversationId: string, { onWaiting, onFailed }: Events) {
	const [fields, change, read] = useSessionList<AddedFile>(`pictures ${conversationId}`);
	const uploads = useUploads(
		{ added: fields, read, write: (files) => change(() => files) },
		{ isKept: true, onFailed: (upload) => void onFailed(upload) },
	);
	const { input } = uploads;
	return {
		fields,
		input: {
			...input,
			onUploadWaiting(upload: FileUpload) {
				onWaiting();
				input.onUploadWaiting?.(upload);
			},
		},
		removeNewAttachment: uploads.remove,
		completedAttachments: () => fields.filter(({ status }) => status === StatusCode.Completed),
		/** Removes those that were sent; failed ones stay. */
		clearAttachments: () =>
			change((all) => all.filter(({ status }) => status !== StatusCode.Completed)),
	};
}

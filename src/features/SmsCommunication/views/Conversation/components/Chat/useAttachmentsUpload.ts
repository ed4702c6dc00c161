import type { ApolloClient } from "@apollo/client";
import { files as phoneFiles } from "@/platform/files";
import { directUploadComplete, type FileUpload, StatusCode } from "@/providers/FileUpload";
import { useKept } from "../../../../hooks/useKept";

/** The pictures of the next message, newest first. They wait for it while somebody looks something up. */
export function useAttachmentsUpload(client: ApolloClient, conversationId: string) {
	const [fields, change] = useKept<FileUpload>(`pictures ${conversationId}`);
	return {
		fields,
		prepend: (upload: FileUpload) => change((all) => [upload, ...all]),
		/** A report on a picture that was removed meanwhile is dropped. */
		updateNewAttachment: (upload: FileUpload) =>
			change((all) => all.map((one) => (one.uuid === upload.uuid ? upload : one))),
		/** What the service calls the picture. Without it nothing could be sent. */
		confirmUpload: async ({ key = "" }: FileUpload) => {
			const id = (await directUploadComplete(key, client))?.directUpload?.id;
			if (!id) throw new Error("The service has no such upload");
			return { newBlobId: id };
		},
		handleOpenImagePreview: ({ sourcePath, type }: FileUpload) =>
			void phoneFiles.view(sourcePath, type).catch(() => undefined),
		removeNewAttachment({ uuid, cancel }: FileUpload) {
			cancel?.();
			change((all) => all.filter((one) => one.uuid !== uuid));
		},
		completedAttachments: () => fields.filter(({ status }) => status === StatusCode.Completed),
		/** Those that were sent; what has failed stays. */
		clearAttachments: () =>
			change((all) => all.filter(({ status }) => status !== StatusCode.Completed)),
	};
}

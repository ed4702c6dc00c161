export {
	AttachmentFilesContext,
	AttachmentFilesProvider,
	useIsolatedAttachmentFiles,
} from "./AttachmentFilesProvider";
export type { AttachmentFiles, ChosenNoteFile, DeviceAttachment } from "./types";

export {
	AttachmentFilesContext,
	AttachmentFilesProvider,
	useIsolatedAttachmentFiles,
} from "./AttachmentFilesProvider";
export type { ChosenNoteFile, DeviceAttachment } from "./types";

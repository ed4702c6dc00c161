import {
	createContext,
	type PropsWithChildren,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";
import type { AttachmentFiles } from "./types";

const noAttachments: AttachmentFiles = {
	deviceFiles: [],
	attachmentNoteFiles: [],
	attachPdf: false,
};

interface AttachmentFilesState {
	files: AttachmentFiles;
	setFiles: (files: AttachmentFiles) => void;
}

export const AttachmentFilesContext = createContext<AttachmentFilesState>({
	files: noAttachments,
	setFiles: () => undefined,
});
AttachmentFilesContext.displayName = "AttachmentFilesContext";

/** The attachments of the e-mail being written. Its form shows them, and another screen selects them. */
export function AttachmentFilesProvider({ children }: PropsWithChildren) {
	const [files, setFiles] = useState(noAttachments);
	const value = useMemo(() => ({ files, setFiles }), [files]);
	return <AttachmentFilesContext value={value}>{children}</AttachmentFilesContext>;
}

/** For the e-mail's form: clears the attachments when it mounts and unmounts, since they belong to one e-mail. */
export function useIsolatedAttachmentFiles(attachPdf: boolean): AttachmentFilesState {
	const attachmentFiles = useContext(AttachmentFilesContext);
	const { setFiles } = attachmentFiles;
	useEffect(() => {
		setFiles({ ...noAttachments, attachPdf });
		return () => setFiles(noAttachments);
	}, [setFiles, attachPdf]);
	return attachmentFiles;
}

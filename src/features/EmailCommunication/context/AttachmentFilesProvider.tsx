import {
	createContext,
	type PropsWithChildren,
	useContext,
	useEffect,
	useMemo,
	useState,
} from "react";
import type { AttachmentFiles } from "./types";

const none: AttachmentFiles = { deviceFiles: [], attachmentNoteFiles: [], attachPdf: false };

interface AttachmentFilesState {
	files: AttachmentFiles;
	setFiles: (files: AttachmentFiles) => void;
}

export const AttachmentFilesContext = createContext<AttachmentFilesState>({
	files: none,
	setFiles: () => undefined,
});
AttachmentFilesContext.displayName = "AttachmentFilesContext";

/** What goes with the e-mail being written: its form shows it, and another screen chooses it. */
export function AttachmentFilesProvider({ children }: PropsWithChildren) {
	const [files, setFiles] = useState(none);
	const value = useMemo(() => ({ files, setFiles }), [files]);
	return <AttachmentFilesContext value={value}>{children}</AttachmentFilesContext>;
}

/** For the e-mail's form: what is chosen belongs to one e-mail, and goes with its form. */
export function useIsolatedAttachmentFiles(attachPdf: boolean): AttachmentFilesState {
	const state = useContext(AttachmentFilesContext);
	const { setFiles } = state;
	useEffect(() => {
		setFiles({ ...none, attachPdf });
		return () => setFiles(none);
	}, [setFiles, attachPdf]);
	return state;
}

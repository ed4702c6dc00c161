import type { PropsWithChildren } from "react";

/** Attachments of a message being written; so far it only renders the app. */
export function AttachmentFilesProvider({ children }: PropsWithChildren) {
	return children;
}

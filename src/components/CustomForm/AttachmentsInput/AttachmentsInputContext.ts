import { createContext, useContext } from "react";
import type { SourceFile } from "@/providers/FileUpload";
import type { FormAttachment } from "@/providers/FormSubmissionQueue";

/** A photo that can be opened: stored by the service, or being uploaded. */
export type PreviewableImage = FormAttachment | { uuid: string };

export interface AttachmentsInputProps {
	label?: string;
	/** The label for a question that still needs an answer. */
	missingText?: string;
	/** The most photos that the question takes. */
	attachmentLimit: number;
	numberOfAttachedFiles: number;
	existingAttachments: readonly FormAttachment[];
	newAttachments?: readonly { uuid: string }[];
	upload: (files: SourceFile[]) => void;
	handleInputFileError: (message: string) => void;
	handleOpenImagePreview: (image: PreviewableImage, isOnline: boolean) => void;
	removeNewAttachment: (uploadId: string) => void;
	retryUpload: (uploadId: string) => void;
	errorMessage?: string;
	assistiveText?: string;
}

export function createAttachmentsInputContext() {
	const Context = createContext<AttachmentsInputProps | undefined>(undefined);
	Context.displayName = "AttachmentsInputContext";
	function useAttachmentsInputContext(): AttachmentsInputProps {
		const value = useContext(Context);
		if (!value)
			throw new Error("useAttachmentsInputContext must be used within AttachmentsInputProvider");
		return value;
	}
	return { AttachmentsInputProvider: Context, useAttachmentsInputContext };
}

export const { AttachmentsInputProvider, useAttachmentsInputContext } =
	createAttachmentsInputContext();

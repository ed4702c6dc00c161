import { useState } from "react";
import { FileUploadSource, FileUploadSourceType, useTrackingEvents } from "@/components/InputFile";
import type { FileUpload } from "@/providers/FileUpload";

/** The one picture that is picked in the form, and how far its upload is. */
export function useLineItemImageStateAndHandlers() {
	const [image, setImage] = useState<FileUpload>();
	const [isUploading, setIsUploading] = useState(false);
	const track = useTrackingEvents(FileUploadSource.QuoteLineItem, FileUploadSourceType.Quote);

	const show = (file: FileUpload) => {
		setImage(file);
		setIsUploading(true);
	};
	return {
		image,
		isUploading,
		onSelected: () => setIsUploading(true),
		onUploadStart(file: FileUpload) {
			show(file);
			track.recordFileUploadStartedEvent(file);
		},
		onUploadProgress: show,
		onUploadComplete(file: FileUpload) {
			setImage(file);
			setIsUploading(false);
			// A failure is reported as an end too, first.
			if (file.progress === 1) track.recordFileUploadCompletedEvent(file);
		},
		onUploadError(file: FileUpload) {
			setImage(file);
			setIsUploading(false);
			track.recordFileUploadFailedEvent(file);
		},
		onImageRemove: () => setImage(undefined),
		onUploadCanceled(file: FileUpload) {
			file.cancel();
			if (file.progress !== 1) track.recordFileUploadCanceledEvent(file);
			setImage(undefined);
			setIsUploading(false);
		},
	};
}

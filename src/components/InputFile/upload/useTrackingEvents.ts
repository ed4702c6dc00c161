import type { Dimension, FileUpload } from "@/providers/FileUpload";
import { useNetInfo } from "@/providers/NetInfo";
import { remoteConfig } from "@/providers/RemoteConfig";
import { FILE_UPLOADED, recordEvent } from "@/utils/analytics";

export enum FileUploadSource {
	Note = "Note",
	Expense = "Expense",
	Email = "Email",
	QuoteLineItem = "Quote Line Item",
	JobForm = "Job Forms",
	QuoteImages = "Advanced Quote Customization Images",
}

export enum FileUploadSourceType {
	Client = "Client",
	Quote = "Quote",
	Job = "Job",
	Invoice = "Invoice",
	Request = "Request",
	Visit = "Visit",
}

export enum FileUploadStatus {
	Started = "Started",
	Completed = "Completed",
	Canceled = "Canceled",
	Failed = "Failed",
}

interface UploadTracking {
	batchId: string;
	batchCount: number;
	fileId: string;
	fileSize: number;
	contentType: string;
	imageDimension?: Dimension;
	retries?: number;
	errorMessage?: string;
}

export function useNetworkInformation() {
	const { isConnected, type, details } = useNetInfo();
	const strength = (details as { strength?: number | null } | null)?.strength;
	return {
		network_availability: String(isConnected),
		network_type: type,
		...(strength && { network_strength: String(strength) }),
	};
}

/** The analytics events for uploads, if the remote configuration enables them. */
export function useFileUploadTrackingEvents(source: FileUploadSource, type?: FileUploadSourceType) {
	const network = useNetworkInformation();
	const recordUpload = (status: FileUploadStatus, upload: UploadTracking) => {
		if (!remoteConfig.readBoolean("enableFileUploadTracking")) return;
		const { imageDimension } = upload;
		recordEvent({
			name: FILE_UPLOADED,
			sendToAmplitude: true,
			sendToFirebase: false,
			customAttributes: {
				source,
				type,
				errorMessage: upload.errorMessage || "",
				retries: String(upload.retries ?? 0),
				status,
				batch_count: String(upload.batchCount),
				batch_id: upload.batchId,
				file_id: upload.fileId,
				file_size: String(upload.fileSize),
				file_type: upload.contentType,
				...(imageDimension && {
					image_width: String(imageDimension.width),
					image_height: String(imageDimension.height),
				}),
				...network,
			},
		});
	};
	return {
		recordStartedEvent: (upload: UploadTracking) => recordUpload(FileUploadStatus.Started, upload),
		recordCompletedEvent: (upload: UploadTracking) =>
			recordUpload(FileUploadStatus.Completed, upload),
		recordCanceledEvent: (upload: UploadTracking) =>
			recordUpload(FileUploadStatus.Canceled, upload),
		recordFailedEvent: (upload: UploadTracking) => recordUpload(FileUploadStatus.Failed, upload),
	};
}

const trackingOf = (upload: FileUpload): UploadTracking => ({
	...upload.batchContext,
	fileId: upload.uuid,
	fileSize: upload.size,
	contentType: upload.type,
	imageDimension: upload.dimension,
	retries: upload.retries,
	errorMessage: upload.errorMessage,
});

/** The same events for the file input's own records. */
export function useTrackingEvents(source: FileUploadSource, type?: FileUploadSourceType) {
	const events = useFileUploadTrackingEvents(source, type);
	return {
		recordFileUploadStartedEvent: (upload: FileUpload) =>
			events.recordStartedEvent(trackingOf(upload)),
		recordFileUploadCompletedEvent: (upload: FileUpload) =>
			events.recordCompletedEvent(trackingOf(upload)),
		recordFileUploadFailedEvent: (upload: FileUpload) =>
			events.recordFailedEvent(trackingOf(upload)),
		recordFileUploadCanceledEvent: (upload: FileUpload) =>
			events.recordCanceledEvent(trackingOf(upload)),
	};
}

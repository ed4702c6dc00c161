import type { UploadDestinationsEnum } from "@/graphql/enums";
import { StatusCode } from "@/tessaline";
import type { ManagedFile } from "./types";

/**
 * A file's record in the phone's storage. Phones read what an older version of the app has stored, so fields can be added
 * but not renamed or nested.
 */
export interface PersistedManagedFile {
	uuid: string;
	key?: string;
	name: string;
	type: string;
	size: number;
	progress: number;
	status: StatusCode;
	uploadUrl?: string;
	newBlobId?: string;
	/** The name of the stored copy. Its path isn't stored, since the folder changes when the app is updated. */
	sourcePath: string;
	retries?: number;
	errorMessage?: string;
	dimensionWidth?: number;
	dimensionHeight?: number;
	batchId: string;
	batchCount: number;
	timeAdded: string;
	originFormId?: string;
	originUpdatedAt?: string;
	originFieldId?: string;
	sourceFileName: string;
	sourceFileType: string;
	sourceFileSize: number;
	/** The user who picked the file, as `accountId:userId`. */
	ownerId: string;
	isNeeded?: boolean;
	destination?: UploadDestinationsEnum;
}

export function toPersistedManagedFile(file: ManagedFile, ownerId: string): PersistedManagedFile {
	const { fileUpload, sourceFile, origin, timeAdded, isNeeded, destination } = file;
	const { batchContext, dimension } = fileUpload;
	return {
		uuid: fileUpload.uuid,
		key: fileUpload.key,
		name: fileUpload.name,
		type: fileUpload.type,
		size: fileUpload.size,
		progress: fileUpload.progress,
		status: fileUpload.status,
		uploadUrl: fileUpload.uploadUrl,
		newBlobId: fileUpload.newBlobId,
		sourcePath: fileUpload.uuid,
		retries: fileUpload.retries,
		errorMessage: fileUpload.errorMessage,
		dimensionWidth: dimension?.width,
		dimensionHeight: dimension?.height,
		batchId: batchContext.batchId,
		batchCount: batchContext.batchCount,
		timeAdded,
		originFormId: origin?.formId,
		originUpdatedAt: origin?.updatedAt,
		originFieldId: origin?.fieldId,
		sourceFileName: sourceFile.name,
		sourceFileType: sourceFile.type,
		sourceFileSize: sourceFile.size,
		ownerId,
		isNeeded,
		destination,
	};
}

/** The result's paths only hold the copy's name. `withContent` replaces them. */
export function fromPersistedManagedFile(record: PersistedManagedFile): ManagedFile {
	const { uuid, dimensionWidth: width, dimensionHeight: height, sourcePath } = record;
	if (!uuid || !sourcePath || !record.timeAdded) throw new Error("Not a file of the queue");
	const dimension = width && height ? { width, height } : undefined;
	const isInterrupted =
		record.status === StatusCode.Started || record.status === StatusCode.InProgress;
	return {
		timeAdded: record.timeAdded,
		isNeeded: record.isNeeded,
		destination: record.destination,
		isKept: true,
		origin: record.originFormId
			? {
					formId: record.originFormId,
					updatedAt: record.originUpdatedAt,
					fieldId: record.originFieldId,
				}
			: undefined,
		sourceFile: {
			name: record.sourceFileName,
			type: record.sourceFileType,
			size: record.sourceFileSize,
			uri: sourcePath,
			dimension,
		},
		fileUpload: {
			uuid,
			key: record.key,
			name: record.name,
			type: record.type,
			size: record.size,
			progress: isInterrupted ? 0 : record.progress,
			status: isInterrupted ? StatusCode.Pending : record.status,
			uploadUrl: record.uploadUrl,
			newBlobId: record.newBlobId,
			sourcePath,
			retries: record.retries ?? 0,
			errorMessage: record.errorMessage,
			dimension,
			batchContext: { batchId: record.batchId, batchCount: record.batchCount },
			cancel: () => undefined,
		},
	};
}

import type { UploadDestinationsEnum } from "@/graphql/enums";
import { keptFiles, openRecords } from "@/platform/records";
import { LocalCacheKeys } from "@/providers/LocalCache";
import { StatusCode } from "@/tessaline";
import { recordErrorLog } from "@/utils/logging";
import { deleteStoredDay, storage } from "@/utils/storage";
import type { ManagedFile } from "./types";

/** A file's record in the phone's storage. */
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
	/** The owner of the file. */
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

/** Logs a failure and goes on, so that a full phone or a missing file doesn't stop the other files. */
async function attempt<T>(task: () => Promise<T>, message: string): Promise<T | undefined> {
	try {
		return await task();
	} catch (error) {
		recordErrorLog(`fileUploadStorage: ${message}`, { error });
		return undefined;
	}
}

const records = openRecords("fileUpload");
const loadAll = async () =>
	((await attempt(() => records.load(), "Failed to load file uploads")) ??
		[]) as PersistedManagedFile[];

/**
 * Copies a picked file, since the phone only lends it to the app. If the phone is full, the stored copy of the day is
 * removed to make space. If that isn't enough, the original is uploaded.
 */
export async function keepContent({ fileUpload, sourceFile }: ManagedFile) {
	const { uuid } = fileUpload;
	const { uri = "", file } = sourceFile;
	const copyIt = () => attempt(() => keptFiles.keep(uuid, { uri, file }), "Failed to copy a file");
	let copy = await copyIt();
	if (!copy) {
		deleteStoredDay();
		copy = await copyIt();
	}
	// An incomplete copy would be taken for the whole file after the next start.
	if (!copy) await attempt(() => keptFiles.remove(uuid), "Failed to remove half a copy");
	return {
		sourceFile: { ...sourceFile, ...(copy && { uri: copy.uri, file: copy.file }) },
		isKept: Boolean(copy),
	};
}

const withContent = (file: ManagedFile, { uri, file: content }: { uri: string; file?: Blob }) => ({
	...file,
	sourceFile: { ...file.sourceFile, uri, file: content },
	fileUpload: { ...file.fileUpload, sourcePath: uri },
});

export const saveManagedFile = (file: ManagedFile, ownerId: string) =>
	attempt(
		() => records.save(file.fileUpload.uuid, toPersistedManagedFile(file, ownerId)),
		"Failed to save file upload to the phone's database",
	);

/** A user's files, oldest first. */
export async function loadManagedFiles(ownerId: string): Promise<ManagedFile[]> {
	const own = (await loadAll()).filter((record) => record?.ownerId === ownerId);
	const files = await Promise.all(
		own.map((record) =>
			attempt(async () => {
				const file = fromPersistedManagedFile(record);
				const copy = await keptFiles.find(record.sourcePath);
				if (copy) return withContent(file, copy);
				// An uploaded file needs no local copy any more.
				const { status, uploadUrl = "" } = file.fileUpload;
				if (status === StatusCode.Completed) return withContent(file, { uri: uploadUrl });
				void removeManagedFile(record.uuid);
				throw new Error("Its content is gone");
			}, "Failed to deserialize persisted file"),
		),
	);
	return files
		.filter((file) => file !== undefined)
		.sort((one, other) => one.timeAdded.localeCompare(other.timeAdded));
}

export const removeManagedFile = (uploadId: string) =>
	attempt(async () => {
		await records.remove(uploadId);
		await keptFiles.remove(uploadId);
	}, "Failed to remove file upload");

/** Whether the file belongs to the draft of a job form. Such drafts survive a logout. */
function hasDraft(originFormId: string | undefined): boolean {
	if (!originFormId) return false;
	const customId = originFormId.replace(".", ":");
	const end = `:${customId}:${LocalCacheKeys.JOB_FORM_EDIT}`;
	return storage.getAllKeys().some((key) => key.endsWith(end));
}

/** Removes a user's files, except for those that a waiting form or a draft needs. */
export async function clearManagedFiles(ownerId: string): Promise<void> {
	const gone = (await loadAll()).filter(
		(one) => one?.ownerId === ownerId && !one.isNeeded && !hasDraft(one.originFormId),
	);
	await Promise.all(gone.map(({ uuid }) => removeManagedFile(uuid)));
}

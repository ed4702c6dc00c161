import { keptFiles, openRecords } from "@/platform/records";
import { isStorageKeyOfRecord, LocalCacheKeys } from "@/providers/LocalCache";
import { StatusCode } from "@/tessaline";
import { recordErrorLog } from "@/utils/logging";
import { deleteStoredDay, storage } from "@/utils/storage";
import {
	fromPersistedManagedFile,
	type PersistedManagedFile,
	toPersistedManagedFile,
} from "./persistedManagedFile";
import type { ManagedFile } from "./types";

const records = openRecords("fileUpload");

/** Logs a failure and goes on, so that a full phone or a missing file doesn't stop the other files. */
async function tryTask<Result>(
	task: () => Promise<Result>,
	failureMessage: string,
): Promise<Result | undefined> {
	try {
		return await task();
	} catch (error) {
		recordErrorLog(`fileUploadStorage: ${failureMessage}`, { error });
		return undefined;
	}
}

async function loadRecordsOfUser(ownerId: string): Promise<PersistedManagedFile[]> {
	const allRecords = (await tryTask(() => records.load(), "Failed to load file uploads")) ?? [];
	// An unreadable record is undefined.
	const readableRecords = allRecords.filter(Boolean) as PersistedManagedFile[];
	return readableRecords.filter((record) => record.ownerId === ownerId);
}

/**
 * Copies a picked file, since the phone only lends it to the app. If the phone is full, the stored copy of the day is
 * removed to make space. If that isn't enough, the original is uploaded.
 */
export async function copyContent({ fileUpload, sourceFile }: ManagedFile) {
	const { uuid } = fileUpload;
	const { uri = "", file } = sourceFile;
	const copyFile = () =>
		tryTask(() => keptFiles.keep(uuid, { uri, file }), "Failed to copy a file");
	let copy = await copyFile();
	if (!copy) {
		deleteStoredDay();
		copy = await copyFile();
	}
	if (!copy) {
		// An incomplete copy would be taken for the whole file after the next start.
		await tryTask(() => keptFiles.remove(uuid), "Failed to remove half a copy");
		return { sourceFile, isKept: false };
	}
	return { sourceFile: { ...sourceFile, uri: copy.uri, file: copy.file }, isKept: true };
}

export const saveManagedFile = (file: ManagedFile, ownerId: string) =>
	tryTask(
		() => records.save(file.fileUpload.uuid, toPersistedManagedFile(file, ownerId)),
		"Failed to save file upload to the phone's database",
	);

const withContent = (file: ManagedFile, uri: string, content?: Blob): ManagedFile => ({
	...file,
	sourceFile: { ...file.sourceFile, uri, file: content },
	fileUpload: { ...file.fileUpload, sourcePath: uri },
});

async function restoreManagedFile(record: PersistedManagedFile): Promise<ManagedFile> {
	const file = fromPersistedManagedFile(record);
	const copy = await keptFiles.find(record.sourcePath);
	if (copy) return withContent(file, copy.uri, copy.file);
	// An uploaded file needs no local copy any more.
	const { status, uploadUrl = "" } = file.fileUpload;
	if (status === StatusCode.Completed) return withContent(file, uploadUrl);
	void removeManagedFile(record.uuid);
	throw new Error("Its content is gone");
}

/** A user's files, oldest first. */
export async function loadManagedFiles(ownerId: string): Promise<ManagedFile[]> {
	const userRecords = await loadRecordsOfUser(ownerId);
	const files = await Promise.all(
		userRecords.map((record) =>
			tryTask(() => restoreManagedFile(record), "Failed to deserialize persisted file"),
		),
	);
	return files
		.filter((file) => file !== undefined)
		.sort((one, other) => one.timeAdded.localeCompare(other.timeAdded));
}

export const removeManagedFile = (uploadId: string) =>
	tryTask(async () => {
		await records.remove(uploadId);
		await keptFiles.remove(uploadId);
	}, "Failed to remove file upload");

/** Whether the form that a file was picked for has a draft. Such drafts survive a logout. */
function hasJobFormDraft(originFormId: string | undefined): boolean {
	if (!originFormId) return false;
	// Consists of the visit's and the form's id, which the draft's key joins with another sign.
	const customId = originFormId.replace(".", ":");
	return storage
		.getAllKeys()
		.some((key) => isStorageKeyOfRecord(key, LocalCacheKeys.JOB_FORM_EDIT, customId));
}

/** Removes a user's files, except for those that a waiting form or a draft needs. */
export async function clearManagedFiles(ownerId: string): Promise<void> {
	const userRecords = await loadRecordsOfUser(ownerId);
	const unneededRecords = userRecords.filter(
		({ isNeeded, originFormId }) => !isNeeded && !hasJobFormDraft(originFormId),
	);
	await Promise.all(unneededRecords.map(({ uuid }) => removeManagedFile(uuid)));
}

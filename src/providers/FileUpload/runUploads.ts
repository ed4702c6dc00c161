import type { ApolloClient } from "@apollo/client";
import { skip } from "rxjs";
import { finishNoteUpload, uploadIdsOfWaitingNotes } from "@/graphql/offline/noteFiles";
import { StatusCode } from "@/tessaline";
import { runningSignInChanges } from "@/utils/authEvents";
import { isDeviceOnline, onlineStatus } from "@/utils/network";
import { signedInOwner } from "@/utils/storage";
import { directUploadComplete, directUploadCreate } from "./directUploads";
import { fetchInternalUploadParams } from "./fetchInternalUploadParams";
import {
	clearManagedFiles,
	keepContent,
	loadManagedFiles,
	removeManagedFile,
	saveManagedFile,
} from "./fileUploadStorage";
import { createUploadQueue } from "./sending/createUploadQueue";
import type { FileUpload, GetUploadParams, ManagedFile } from "./types";
import { type FileUploadManager, findFile, type UploadEvent } from "./uploadManager";

/** The pause before retrying uploads that got no connection although the phone is online. */
const RESUME_PAUSE = 60_000;

const idOfOwner = () => {
	const owner = signedInOwner();
	return owner && `${owner.accountId}:${owner.userId}`;
};

/**
 * Uploads the files of the manager's list. Each is stored on the phone from the moment it is chosen until it is
 * removed. After a sign-in, the list holds that user's files.
 *
 * | variable            | set by                           | cleared by                         | always holds                                |
 * | ------------------- | -------------------------------- | ---------------------------------- | ------------------------------------------- |
 * | `ownerId`           | the start, the end of a sign-in  | a logout                           | the owner of the files in list and queue    |
 * | stored copy         | `ADD_FILES`, `REPLACE_UPLOAD`    | `REMOVE_FILE`, a logout            | a file is copied before it is uploaded      |
 * | place in the queue  | the copy, `RETRY_UPLOAD`, start  | success, `REMOVE_FILE`, a logout   | a file has only one upload at a time        |
 * | `resuming`          | a lost connection while online   | the next attempt, the end          | waiting uploads are retried automatically   |
 */
export function runUploads(manager: FileUploadManager, client: ApolloClient) {
	let ownerId: string | undefined;
	let resuming: ReturnType<typeof setTimeout> | undefined;

	const change = (type: "PROGRESSED" | "SUCCEEDED" | "FAILED", upload: FileUpload) => {
		const { key, newBlobId, uploadUrl, progress, status, retries, errorMessage } = upload;
		manager.send({
			type: `WORKER_UPLOAD_${type}`,
			uploadId: upload.uuid,
			change: { key, newBlobId, uploadUrl, progress, status, retries, errorMessage },
		});
	};
	const progressed = (upload: FileUpload) => change("PROGRESSED", upload);
	const destinationOf = ({ uuid }: FileUpload) => findFile(manager, uuid)?.destination;
	const getDirectParams = directUploadCreate(client);
	const getUploadParams: GetUploadParams = (upload) => {
		const destination = destinationOf(upload);
		return (destination ? fetchInternalUploadParams(client, destination) : getDirectParams)(upload);
	};
	const queue = createUploadQueue({
		getUploadParams: () => getUploadParams,
		confirm: () => async (upload) => {
			if (destinationOf(upload)) return {};
			const confirmed = await directUploadComplete(upload.key ?? "", client);
			return { newBlobId: confirmed?.directUpload?.id };
		},
		callbacks: () => ({
			onUploadWaiting(upload) {
				progressed(upload);
				if (isDeviceOnline()) resuming ??= setTimeout(resume, RESUME_PAUSE);
			},
			onUploadStart: progressed,
			onUploadProgress: progressed,
			onUploadComplete: (upload) => upload.progress === 1 && change("SUCCEEDED", upload),
			onUploadError: (upload) => change("FAILED", upload),
		}),
	});

	function resume(): void {
		resuming = undefined;
		queue.resume();
	}

	const upload = (uploadIds: readonly string[]) =>
		queue.uploadFiles(
			uploadIds.flatMap((uploadId) => {
				const file = findFile(manager, uploadId);
				if (file?.fileUpload.status !== StatusCode.Pending) return [];
				return [{ sourceFile: file.sourceFile, fileUpload: { ...file.fileUpload } }];
			}),
		);
	const save = async (uploadId: string) => {
		const file = findFile(manager, uploadId);
		if (file && ownerId) await saveManagedFile(file, ownerId);
	};

	async function copyAndUpload(files: readonly ManagedFile[]) {
		const owner = ownerId;
		await Promise.all(
			files.map(async (file) => {
				const uploadId = file.fileUpload.uuid;
				const copied = await keepContent(file);
				if (owner !== ownerId) return;
				if (!findFile(manager, uploadId)) return removeManagedFile(uploadId);
				manager.send({ type: "FILE_COPIED", uploadId, ...copied });
			}),
		);
		if (owner === ownerId) upload(files.map(({ fileUpload }) => fileUpload.uuid));
	}

	/** A note waits for its file until here. */
	function leaveToNote(uploadId: string): void {
		const { status, uploadUrl } = findFile(manager, uploadId)?.fileUpload ?? {};
		finishNoteUpload(uploadId, status === StatusCode.Completed ? uploadUrl : undefined);
		manager.send({ type: "REMOVE_FILE", uploadId });
	}

	function follow(event: UploadEvent): void {
		if (event.type === "ADD_FILES") return void copyAndUpload(event.files);
		if (!("uploadId" in event)) return;
		const { type, uploadId } = event;
		switch (type) {
			case "REMOVE_FILE":
				queue.stop(uploadId);
				return void removeManagedFile(uploadId);
			case "REPLACE_UPLOAD": {
				queue.stop(uploadId);
				const file = findFile(manager, uploadId);
				return void (file && copyAndUpload([file]));
			}
			case "RETRY_UPLOAD":
				queue.stop(uploadId);
				upload([uploadId]);
				return void save(uploadId);
			case "WORKER_UPLOAD_PROGRESSED":
				return;
			case "WORKER_UPLOAD_SUCCEEDED":
			case "WORKER_UPLOAD_FAILED":
				return findFile(manager, uploadId)?.destination
					? leaveToNote(uploadId)
					: void save(uploadId);
			default:
				return void save(uploadId);
		}
	}

	const filesNow = () => manager.getSnapshot().context.managedFiles;
	function leave(): void {
		for (const { fileUpload } of filesNow()) queue.stop(fileUpload.uuid);
		ownerId = undefined;
		manager.send({ type: "SIGNED_OUT" });
	}

	async function followSignIn(): Promise<void> {
		const owner = idOfOwner();
		if (owner === ownerId) return;
		if (ownerId) leave();
		ownerId = owner;
		if (!owner) return;
		const files = await loadManagedFiles(owner);
		if (owner !== ownerId) return;
		manager.send({ type: "FILES_RESTORED", files });
		upload(files.map(({ fileUpload }) => fileUpload.uuid));
		for (const uploadId of uploadIdsOfWaitingNotes())
			if (!findFile(manager, uploadId)) leaveToNote(uploadId);
		for (const { fileUpload } of files)
			if (fileUpload.status === StatusCode.Failed)
				manager.send({ type: "RETRY_UPLOAD", uploadId: fileUpload.uuid });
	}

	const events = manager.subscribe(follow);
	const signIns = runningSignInChanges.subscribe((underWay) => {
		if (!underWay) void followSignIn();
	});
	const returns = onlineStatus.pipe(skip(1)).subscribe((isOnline) => isOnline && queue.resume());
	// Files that were chosen before this code was loaded.
	if (filesNow().length) void copyAndUpload(filesNow());

	return {
		stop(): void {
			clearTimeout(resuming);
			for (const subscription of [events, signIns, returns]) subscription.unsubscribe();
			for (const { fileUpload } of filesNow()) queue.stop(fileUpload.uuid);
		},
		/** Called at a logout. */
		async clear(): Promise<void> {
			const owner = ownerId;
			leave();
			if (owner) await clearManagedFiles(owner);
		},
	};
}

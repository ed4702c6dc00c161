import { StatusCode } from "@/tessaline";
import type { FileUpload, ManagedFile, SourceFile } from "./types";

type Change = Partial<Omit<FileUpload, "uuid">>;

export type UploadEvent =
	/** The signed-in user's stored files. */
	| { type: "FILES_RESTORED"; files: readonly ManagedFile[] }
	| { type: "ADD_FILES"; files: readonly ManagedFile[] }
	| { type: "RETRY_UPLOAD"; uploadId: string }
	| { type: "REMOVE_FILE"; uploadId: string }
	/** Replaces the file's content. */
	| { type: "REPLACE_UPLOAD"; uploadId: string; sourceFile: SourceFile }
	/** The file was copied, so the original isn't needed any more. Without `isKept` there was no space for a copy. */
	| { type: "FILE_COPIED"; uploadId: string; sourceFile: SourceFile; isKept: boolean }
	/** A waiting form needs the file. */
	| { type: "KEEP_FILE"; uploadId: string }
	| { type: "WORKER_UPLOAD_PROGRESSED"; uploadId: string; change: Change }
	| { type: "WORKER_UPLOAD_SUCCEEDED"; uploadId: string; change: Change }
	| { type: "WORKER_UPLOAD_FAILED"; uploadId: string; change: Change }
	| { type: "SIGNED_OUT" };

interface UploadContext {
	/** In the order in which the files were chosen. */
	managedFiles: readonly ManagedFile[];
	/** Whether stored files of earlier runs have been loaded. */
	isRestored: boolean;
}

const restartedUpload: Change = {
	status: StatusCode.Pending,
	progress: 0,
	retries: 0,
	errorMessage: undefined,
};

const withChangedFile = (
	context: UploadContext,
	uploadId: string,
	change: (file: ManagedFile) => ManagedFile,
): UploadContext => ({
	...context,
	managedFiles: context.managedFiles.map((file) =>
		file.fileUpload.uuid === uploadId ? change(file) : file,
	),
});
const withChangedUpload = (context: UploadContext, uploadId: string, change: Change) =>
	withChangedFile(context, uploadId, (file) => ({
		...file,
		fileUpload: { ...file.fileUpload, ...change },
	}));

function applyEvent(context: UploadContext, event: UploadEvent): UploadContext {
	const { managedFiles } = context;
	switch (event.type) {
		case "FILES_RESTORED": {
			const listedIds = new Set(managedFiles.map(({ fileUpload }) => fileUpload.uuid));
			const restoredFiles = event.files.filter(({ fileUpload }) => !listedIds.has(fileUpload.uuid));
			return { managedFiles: [...restoredFiles, ...managedFiles], isRestored: true };
		}
		case "ADD_FILES":
			return { ...context, managedFiles: [...managedFiles, ...event.files] };
		case "REMOVE_FILE":
			return {
				...context,
				managedFiles: managedFiles.filter(({ fileUpload }) => fileUpload.uuid !== event.uploadId),
			};
		case "RETRY_UPLOAD":
			return withChangedUpload(context, event.uploadId, restartedUpload);
		case "REPLACE_UPLOAD": {
			const { sourceFile } = event;
			const { uri = "", thumbnailUri, name, type, size, dimension } = sourceFile;
			const content = { sourcePath: uri, thumbnailUrl: thumbnailUri, name, type, size, dimension };
			return withChangedFile(context, event.uploadId, (file) => ({
				...file,
				sourceFile,
				isKept: undefined,
				fileUpload: { ...file.fileUpload, ...restartedUpload, ...content, key: undefined },
			}));
		}
		case "FILE_COPIED": {
			const { sourceFile, isKept } = event;
			return withChangedFile(context, event.uploadId, ({ fileUpload, ...file }) => ({
				...file,
				sourceFile,
				isKept,
				fileUpload: { ...fileUpload, sourcePath: sourceFile.uri ?? "" },
			}));
		}
		case "KEEP_FILE":
			return withChangedFile(context, event.uploadId, (file) => ({ ...file, isNeeded: true }));
		case "SIGNED_OUT":
			return { managedFiles: [], isRestored: false };
		case "WORKER_UPLOAD_PROGRESSED":
		case "WORKER_UPLOAD_SUCCEEDED":
		case "WORKER_UPLOAD_FAILED":
			return withChangedUpload(context, event.uploadId, event.change);
	}
}

/** The files that forms upload. `runUploads` uploads and stores them. Listeners are called after each change. */
export function createFileUploadManager() {
	let context: UploadContext = { managedFiles: [], isRestored: false };
	const listeners = new Set<(event: UploadEvent) => void>();
	return {
		getSnapshot: () => ({ context }),
		send(event: UploadEvent): void {
			context = applyEvent(context, event);
			for (const listener of [...listeners]) listener(event);
		},
		subscribe(listener: (event: UploadEvent) => void) {
			listeners.add(listener);
			return { unsubscribe: () => void listeners.delete(listener) };
		},
	};
}
export type FileUploadManager = ReturnType<typeof createFileUploadManager>;

export const isInUploadList = (manager: FileUploadManager, uploadId: string): boolean =>
	findFile(manager, uploadId) !== undefined;

/** Whether a waiting save needs the file. */
export const isNeededBySave = (manager: FileUploadManager, uploadId: string): boolean =>
	findFile(manager, uploadId)?.isNeeded ?? false;

export const findFile = (manager: FileUploadManager, uploadId: string): ManagedFile | undefined =>
	manager.getSnapshot().context.managedFiles.find(({ fileUpload }) => fileUpload.uuid === uploadId);

/** Whether the file would be lost if the app ended now: the phone has no copy, and it isn't uploaded yet. */
export function isUploadOnlyInMemory(manager: FileUploadManager, uploadId: string): boolean {
	const { isKept, fileUpload } = findFile(manager, uploadId) ?? {};
	return isKept === false && fileUpload?.status !== StatusCode.Completed;
}

/** Resolves when each file was copied, or there was no space for it. */
export const waitUntilCopied = (manager: FileUploadManager, uploadIds: readonly string[]) =>
	new Promise<void>((resolve) => {
		const isBeingCopied = (uploadId: string) => {
			const file = findFile(manager, uploadId);
			return file !== undefined && file.isKept === undefined;
		};
		const resolveIfCopied = () => {
			if (uploadIds.some(isBeingCopied)) return;
			subscription.unsubscribe();
			resolve();
		};
		const subscription = manager.subscribe(resolveIfCopied);
		resolveIfCopied();
	});

import { files } from "@/platform/files";
import { StatusCode } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { pause } from "@/utils/pause";
import type { FileUpload, GetUploadParams, SourceFile, UploadParams } from "../types";
import { type UploadFailure, uploadAssetToS3 } from "./uploadAssetToS3";

const MAX_PARALLEL_UPLOADS = 4;
/** For uploads that fail while the phone is online, without a connection or because the storage is busy. */
const MAX_RETRIES = 4;
/** The pause before the second retry; the first one has none. It grows with each retry. */
const RETRY_PAUSE_MS = 2000;
/** Each progress report re-renders the screen. */
const MIN_REPORT_INTERVAL_MS = 100;

type Report = (upload: FileUpload) => void;

export interface UploadCallbacks {
	/** The upload has failed, but may succeed later: `resume` or `sendPostponed` starts it again. */
	onUploadPostponed?: Report;
	onUploadStart?: Report;
	onUploadProgress?: Report;
	/** The attempt has ended. It only succeeded if `progress` is 1; otherwise one of the other two follows. */
	onUploadComplete?: Report;
	/** The file was refused. */
	onUploadError?: Report;
}

export interface UploadItem {
	sourceFile: SourceFile;
	fileUpload: FileUpload;
}

/** A new one begins with each reconnection. */
interface Connection {
	/** Uploads of an earlier connection may hang for minutes. Counted separately, they don't hold up others. */
	runningCount: number;
}

interface Task extends UploadItem {
	isStopped: boolean;
	/** The file is stored, but the service hasn't confirmed it yet. */
	isStored?: boolean;
	abort?: () => void;
	/** The queue's connection when the task was last queued, to notice a reconnection since. */
	connection: Connection;
	/** Retries over that connection. */
	retryCount: number;
}

interface QueueOptions {
	/** Functions, so that the current value is read at each use. */
	getUploadParams: () => GetUploadParams;
	/** Asks the service for data about the stored file, such as its id. */
	confirm?: () => ((upload: FileUpload) => Promise<Partial<FileUpload>>) | undefined;
	callbacks: () => UploadCallbacks;
}

/** The address of a stored file. "#" and "?" in its name must be encoded, since they would end the path. */
function getStoredFileUrl({ url, key, httpMethod }: UploadParams): string {
	if (httpMethod === "PUT") return url;
	const encodedKey = encodeURI(key).replace(/[#?]/g, encodeURIComponent);
	return `${encodeURI(url)}/${encodedKey}`;
}

/**
 * A phone that is short of space may have deleted the file, which would then wait for good. The drawing of a signature
 * is no file, so looking for it fails, but it can't be deleted either.
 */
async function isFileOnPhone({ uri = "" }: SourceFile): Promise<boolean> {
	const file = await files.find(uri).catch(() => true);
	return Boolean(file);
}

/**
 * Uploads files, four at a time. After a lost connection only one at a time, until all are there: on a weak line each
 * of four would get a quarter of it, and none would be complete when the line breaks again.
 *
 * | variable         | set by                                | cleared by                      | always holds                                  |
 * | ---------------- | ------------------------------------- | ------------------------------- | --------------------------------------------- |
 * | `tasks`          | `uploadFiles`                         | success, stop, a final failure  | uploads that can be stopped or retried        |
 * | `queuedTasks`    | `uploadFiles`, a retry                | the end of another upload       | part of `tasks`, or stopped                   |
 * | `postponedTasks` | a failure that isn't retried at once  | a reconnection, stop            | part of `tasks`; none of them is running      |
 * | `connection`     | an upload that starts, a reconnection | its success, failure or stop    | at most `maxRunning` run, but for a new limit |
 */
export function createUploadQueue({ getUploadParams, confirm, callbacks }: QueueOptions) {
	const tasks = new Map<string, Task>();
	const queuedTasks: Task[] = [];
	let postponedTasks: Task[] = [];
	let connection: Connection = { runningCount: 0 };
	let maxRunning = MAX_PARALLEL_UPLOADS;

	async function retryAfterPause(task: Task): Promise<void> {
		task.connection = connection;
		const pauseMs = RETRY_PAUSE_MS * task.retryCount;
		task.retryCount++;
		await pause(pauseMs);
		// Last, so that a file which is too large for the line doesn't hold up the others.
		queuedTasks.push(task);
	}

	/** `retryType` is undefined if another attempt can't succeed. */
	async function handleFailure(
		task: Task,
		failure: string | UploadFailure,
		retryType: UploadFailure["type"],
	): Promise<void> {
		const { sourceFile, fileUpload } = task;
		if (retryType) maxRunning = 1;
		// The phone was online again before this upload failed.
		const hasReconnected = task.connection !== connection;
		if (hasReconnected) task.retryCount = 0;
		const mayRetryNow = hasReconnected || (retryType === "error" && task.retryCount < MAX_RETRIES);
		if (retryType && isDeviceOnline() && mayRetryNow) return retryAfterPause(task);
		let isPostponed = false;
		if (retryType) isPostponed = sourceFile.file !== undefined || (await isFileOnPhone(sourceFile));
		if (task.isStopped) return;
		if (isPostponed) postponedTasks.push(task);
		else tasks.delete(fileUpload.uuid);
		const errorMessage = typeof failure === "string" ? failure : JSON.stringify(failure);
		callbacks().onUploadComplete?.({ ...fileUpload, progress: 0, status: StatusCode.Completed });
		if (isPostponed) callbacks().onUploadPostponed?.({ ...fileUpload, errorMessage });
		else callbacks().onUploadError?.({ ...fileUpload, status: StatusCode.Failed, errorMessage });
	}

	async function handleServiceError(task: Task, step: string, error: unknown): Promise<void> {
		if (task.isStopped) return;
		const { name, message } = error as Error;
		recordError(`[File upload] ${step} failed ${JSON.stringify({ name, message })}`);
		await handleFailure(task, message, outcomeOf(error) === "refused" ? undefined : "error");
	}

	async function confirmUpload(task: Task): Promise<void> {
		const { fileUpload } = task;
		task.isStored = true;
		const confirmWithService = confirm?.();
		if (confirmWithService) {
			try {
				const confirmedData = await confirmWithService(fileUpload);
				Object.assign(fileUpload, confirmedData);
			} catch (error) {
				return handleServiceError(task, "confirm", error);
			}
		}
		if (task.isStopped) return;
		tasks.delete(fileUpload.uuid);
		callbacks().onUploadComplete?.({ ...fileUpload, progress: 1, status: StatusCode.Completed });
	}

	function sendToStorage(task: Task, params: UploadParams): Promise<void> {
		const { sourceFile, fileUpload } = task;
		let lastReportAt = 0;
		return new Promise((resolve) =>
			uploadAssetToS3(
				{ ...params, sourceFile },
				{
					onStart(abort, retries = 0) {
						task.abort = abort;
						task.retryCount = Math.max(task.retryCount, retries);
						callbacks().onUploadStart?.({ ...fileUpload, status: StatusCode.Started, retries });
					},
					onProgress(size, progress) {
						const now = Date.now();
						if (now - lastReportAt < MIN_REPORT_INTERVAL_MS) return;
						lastReportAt = now;
						const status = StatusCode.InProgress;
						callbacks().onUploadProgress?.({ ...fileUpload, size, progress, status });
					},
					onComplete(size) {
						fileUpload.size = size;
						resolve(confirmUpload(task));
					},
					onError(failure) {
						recordError(`[File upload] ${JSON.stringify(failure)}`);
						resolve(handleFailure(task, failure, failure.type));
					},
					onCancel: resolve,
				},
			),
		);
	}

	/** Resolves when the upload has ended, successfully or not. */
	async function upload(task: Task): Promise<void> {
		if (task.isStored) return confirmUpload(task);
		const { fileUpload } = task;
		let params: UploadParams;
		try {
			params = await getUploadParams()(fileUpload);
		} catch (error) {
			return handleServiceError(task, "getUploadParams", error);
		}
		if (task.isStopped) return;
		fileUpload.key = params.key;
		fileUpload.uploadUrl = getStoredFileUrl(params);
		return sendToStorage(task, params);
	}

	function startQueuedTasks(): void {
		while (connection.runningCount < maxRunning && queuedTasks.length > 0) {
			const task = queuedTasks.shift();
			if (!task || task.isStopped) continue;
			const usedConnection = connection;
			usedConnection.runningCount++;
			void upload(task).finally(() => {
				usedConnection.runningCount--;
				if (tasks.size === 0) maxRunning = MAX_PARALLEL_UPLOADS;
				startQueuedTasks();
			});
		}
	}

	/** Queues the postponed uploads again, each with a new authorisation. */
	function sendPostponed(): void {
		const retriedTasks = postponedTasks;
		postponedTasks = [];
		for (const task of retriedTasks) {
			task.connection = connection;
			task.retryCount = 0;
		}
		queuedTasks.push(...retriedTasks);
		startQueuedTasks();
	}

	return {
		sendPostponed,

		uploadFiles(items: readonly UploadItem[]): void {
			const newTasks: Task[] = items.map((item) => ({
				...item,
				isStopped: false,
				connection,
				retryCount: 0,
			}));
			for (const task of newTasks) tasks.set(task.fileUpload.uuid, task);
			queuedTasks.push(...newTasks);
			startQueuedTasks();
		},

		/** Whether files are being uploaded or waiting. */
		isBusy: () => tasks.size > 0,

		/** Also stops files that are waiting or would be retried. */
		stop(uuid: string): void {
			const task = tasks.get(uuid);
			if (!task) return;
			task.isStopped = true;
			tasks.delete(uuid);
			postponedTasks = postponedTasks.filter((postponedTask) => postponedTask !== task);
			task.abort?.();
		},

		/** Call this when the phone is online again. */
		resume(): void {
			connection = { runningCount: 0 };
			sendPostponed();
		},
	};
}

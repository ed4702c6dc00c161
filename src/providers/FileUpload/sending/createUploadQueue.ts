import { files } from "@/platform/files";
import { StatusCode } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { pause } from "@/utils/pause";
import type { FileUpload, GetUploadParams, SourceFile, UploadParams } from "../types";
import { type UploadFailure, uploadAssetToS3 } from "./uploadAssetToS3";

/** The number of parallel uploads. */
const CONCURRENT_UPLOADS = 4;
/** Retries while online, if there was no connection or the storage was busy. The first has no pause. */
const REPEATS = 4;
const REPEAT_PAUSE = 2000;
/** The minimum time between progress reports, in milliseconds, since each re-renders the screen. */
const PROGRESS_PAUSE = 100;

type Report = (upload: FileUpload) => void;

export interface UploadCallbacks {
	/** The file got no connection, and waits until `resume` or `sendLost` uploads it again. */
	onUploadWaiting?: Report;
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

interface Task extends UploadItem {
	isStopped: boolean;
	/** The file is stored, but the service hasn't confirmed it yet. */
	isStored?: boolean;
	abort?: () => void;
	/** The queue's `returns` when the upload started, to notice a reconnection meanwhile. */
	returns: number;
	/** Retries since then. */
	repeats: number;
}

interface QueueOptions {
	/** Functions, so that the current value is read at each use. */
	getUploadParams: () => GetUploadParams;
	/** Asks the service for data about the stored file, such as its id. */
	confirm?: () => ((upload: FileUpload) => Promise<Partial<FileUpload>>) | undefined;
	callbacks: () => UploadCallbacks;
}

/** The address of a stored file. "#" and "?" in its name must be encoded, since they would end the path. */
const addressOf = ({ url, key, httpMethod }: UploadParams) =>
	httpMethod === "PUT"
		? url
		: `${encodeURI(url)}/${encodeURI(key).replace(/[#?]/g, encodeURIComponent)}`;

/**
 * Uploads files, four at a time. After a lost connection only one at a time, until all are there: on a weak line each
 * of four would get a quarter of it, and none would be complete when the line breaks again.
 *
 * | variable  | set by                                     | cleared by                       | always holds                              |
 * | --------- | ------------------------------------------ | -------------------------------- | ----------------------------------------- |
 * | `tasks`   | `uploadFiles`                              | success, stop, a final failure   | uploads that can be stopped or retried    |
 * | `waiting` | `uploadFiles`, a retry                     | a free place                     | part of `tasks`, or stopped               |
 * | `lost`    | a failure for lack of a connection         | a reconnection, stop             | part of `tasks`; none of them has a place |
 * | `line`    | a file that starts, a reconnection         | its success, failure or stop     | at most `places` run, but for a new limit |
 */
export function createUploadQueue({ getUploadParams, confirm, callbacks }: QueueOptions) {
	const tasks = new Map<string, Task>();
	const waiting: Task[] = [];
	let lost: Task[] = [];
	/** The uploads since the last reconnection. Earlier ones may hang for minutes, and take no place from others. */
	let line = { running: 0 };
	let places = CONCURRENT_UPLOADS;
	let returns = 0;

	/** Resolves when the upload has ended, successfully or not. */
	async function upload(task: Task): Promise<void> {
		const { sourceFile, fileUpload } = task;
		const fail = async (failure: string | UploadFailure, lostBy: UploadFailure["type"]) => {
			if (lostBy) places = 1;
			// The phone was online again before this upload failed.
			const isBack = task.returns !== returns;
			if (isBack) task.repeats = 0;
			const mayRepeat = isBack || (lostBy === "error" && task.repeats < REPEATS);
			if (lostBy && isDeviceOnline() && mayRepeat) {
				task.returns = returns;
				await pause(REPEAT_PAUSE * task.repeats++);
				// Last, so that a file which is too large for the line doesn't hold up the others.
				return void waiting.push(task);
			}
			// A phone that is short of space may have deleted the file, and would wait for good.
			// The drawing of a signature is no file there, but can't be deleted either.
			const isThere = () => files.find(sourceFile.uri ?? "").catch(() => true);
			const waits = lostBy && (sourceFile.file || (await isThere()));
			if (task.isStopped) return;
			if (waits) lost.push(task);
			else tasks.delete(fileUpload.uuid);
			const errorMessage = typeof failure === "string" ? failure : JSON.stringify(failure);
			callbacks().onUploadComplete?.({ ...fileUpload, progress: 0, status: StatusCode.Completed });
			if (waits) callbacks().onUploadWaiting?.({ ...fileUpload, errorMessage });
			else callbacks().onUploadError?.({ ...fileUpload, status: StatusCode.Failed, errorMessage });
		};

		const failAtService = async (step: string, error: unknown) => {
			if (task.isStopped) return;
			const { name, message } = error as Error;
			recordError(`[File upload] ${step} failed ${JSON.stringify({ name, message })}`);
			return fail(message, outcomeOf(error) === "refused" ? undefined : "error");
		};
		const finish = async () => {
			task.isStored = true;
			const ask = confirm?.();
			try {
				if (ask) Object.assign(fileUpload, await ask(fileUpload));
			} catch (error) {
				return failAtService("confirm", error);
			}
			if (task.isStopped) return;
			tasks.delete(fileUpload.uuid);
			callbacks().onUploadComplete?.({ ...fileUpload, progress: 1, status: StatusCode.Completed });
		};
		if (task.isStored) return finish();

		let params: UploadParams;
		try {
			params = await getUploadParams()(fileUpload);
		} catch (error) {
			return failAtService("getUploadParams", error);
		}
		if (task.isStopped) return;
		fileUpload.key = params.key;
		fileUpload.uploadUrl = addressOf(params);

		let toldAt = 0;
		return new Promise((resolve) =>
			uploadAssetToS3(
				{ ...params, sourceFile },
				{
					onStart(abort, retries = 0) {
						task.abort = abort;
						task.repeats = Math.max(task.repeats, retries);
						callbacks().onUploadStart?.({ ...fileUpload, status: StatusCode.Started, retries });
					},
					onProgress(size, progress) {
						const now = Date.now();
						if (now - toldAt < PROGRESS_PAUSE) return;
						toldAt = now;
						const status = StatusCode.InProgress;
						callbacks().onUploadProgress?.({ ...fileUpload, size, progress, status });
					},
					onComplete(size) {
						fileUpload.size = size;
						resolve(finish());
					},
					onError(failure) {
						recordError(`[File upload] ${JSON.stringify(failure)}`);
						resolve(fail(failure, failure.type));
					},
					onCancel: resolve,
				},
			),
		);
	}

	function fillPlaces(): void {
		while (line.running < places && waiting.length > 0) {
			const task = waiting.shift();
			if (!task || task.isStopped) continue;
			const own = line;
			own.running++;
			void upload(task).finally(() => {
				own.running--;
				if (tasks.size === 0) places = CONCURRENT_UPLOADS;
				fillPlaces();
			});
		}
	}

	/** Retries uploads that lost their connection, each with a new authorisation. */
	function sendLost(): void {
		const again = lost;
		lost = [];
		for (const task of again) {
			task.returns = returns;
			task.repeats = 0;
		}
		waiting.push(...again);
		fillPlaces();
	}

	return {
		sendLost,

		uploadFiles(items: readonly UploadItem[]): void {
			const batch = items.map((item) => ({ ...item, isStopped: false, returns, repeats: 0 }));
			for (const task of batch) tasks.set(task.fileUpload.uuid, task);
			waiting.push(...batch);
			fillPlaces();
		},

		/** Whether files are being uploaded or waiting. */
		isBusy: () => tasks.size > 0,

		/** Also stops files that are waiting or would be retried. */
		stop(uuid: string): void {
			const task = tasks.get(uuid);
			if (!task) return;
			task.isStopped = true;
			tasks.delete(uuid);
			lost = lost.filter((one) => one !== task);
			task.abort?.();
		},

		/** Call this when the phone is online again. */
		resume(): void {
			returns++;
			line = { running: 0 };
			sendLost();
		},
	};
}

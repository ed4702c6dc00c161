import {
	type FileUpload,
	type GetUploadParams,
	type SourceFile,
	StatusCode,
} from "@/providers/FileUpload";
import { recordError } from "@/utils/logging";
import { isDeviceOnline, isNetworkFailure } from "@/utils/network";
import { isBusy, type UploadFailure, uploadAssetToS3 } from "./uploadAssetToS3";

/** At once, of the files that were picked together. */
const CONCURRENT_UPLOADS = 4;
/** Of a file that found no connection or a busy storage while online. Each waits longer, the first not at all. */
const REPEATS = 4;
const REPEAT_PAUSE = 2000;
/** In milliseconds: a bar needs no more, and each report draws the screen. */
const PROGRESS_PAUSE = 100;

type Report = (upload: FileUpload) => void;

export interface UploadCallbacks {
	/** A file that had lost its connection goes again, as soon as there is a place. */
	onUploadWaiting?: Report;
	onUploadStart?: Report;
	onUploadProgress?: Report;
	/** Only with a `progress` of 1 has the file arrived: a failure is first reported here too. */
	onUploadComplete?: Report;
	onUploadError?: Report;
}

export interface UploadItem {
	sourceFile: SourceFile;
	fileUpload: FileUpload;
}

interface Task extends UploadItem {
	isStopped: boolean;
	abort?: () => void;
	/** How often the phone had come back online when it began. */
	returns: number;
	/** Since then. */
	repeats: number;
}

interface QueueOptions {
	/** Read anew at each use. */
	getUploadParams: () => GetUploadParams;
	callbacks: () => UploadCallbacks;
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** The address of a stored file: its name may hold "#" and "?", which would end the address there. */
const addressOf = (url: string, key: string) =>
	`${encodeURI(url)}/${encodeURI(key).replace(/[#?]/g, encodeURIComponent)}`;

/**
 * Uploads the files of a screen, each batch four at a time.
 *
 * | variable | set by                                        | cleared by                         | always holds                              |
 * | -------- | --------------------------------------------- | ---------------------------------- | ----------------------------------------- |
 * | `tasks`  | `uploadFiles`                                 | arrival, stop, a failure for good  | whatever can still be stopped or go again |
 * | `lost`   | a failure for want of a connection            | the phone's return, stop           | part of `tasks`; none of them has a place |
 * | places   | a file that begins: each batch has its own    | its arrival, failure or stop       | a file in a place ends in one of these    |
 */
export function createUploadQueue({ getUploadParams, callbacks }: QueueOptions) {
	const tasks = new Map<string, Task>();
	let lost: Task[] = [];
	let returns = 0;

	/** Ends when the file has, however it does. */
	async function upload(task: Task): Promise<void> {
		const { sourceFile, fileUpload } = task;
		const fail = async (failure: string | UploadFailure, lostBy: UploadFailure["type"]) => {
			// The phone came back while this one was still failing.
			const isBack = task.returns !== returns;
			if (isBack) task.repeats = 0;
			const mayRepeat = isBack || (lostBy === "error" && task.repeats < REPEATS);
			if (lostBy && isDeviceOnline() && mayRepeat) {
				task.returns = returns;
				await pause(REPEAT_PAUSE * task.repeats++);
				return task.isStopped ? undefined : upload(task);
			}
			if (lostBy) lost.push(task);
			else tasks.delete(fileUpload.uuid);
			const errorMessage = typeof failure === "string" ? failure : JSON.stringify(failure);
			callbacks().onUploadComplete?.({ ...fileUpload, progress: 0, status: StatusCode.Completed });
			callbacks().onUploadError?.({ ...fileUpload, status: StatusCode.Failed, errorMessage });
		};

		let params: Awaited<ReturnType<GetUploadParams>>;
		try {
			params = await getUploadParams()(fileUpload);
		} catch (error) {
			if (task.isStopped) return;
			const { name, message, statusCode } = error as Error & { statusCode?: number };
			recordError(`[File upload] getUploadParams failed ${JSON.stringify({ name, message })}`);
			return fail(message, isNetworkFailure(error) || isBusy(statusCode) ? "error" : undefined);
		}
		if (task.isStopped) return;
		fileUpload.key = params.key;
		fileUpload.uploadUrl = addressOf(params.url, params.key);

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
						tasks.delete(fileUpload.uuid);
						const status = StatusCode.Completed;
						callbacks().onUploadComplete?.({ ...fileUpload, size, progress: 1, status });
						resolve();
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

	function run(batch: Task[]): void {
		const waiting = [...batch];
		const fillPlace = async (): Promise<void> => {
			for (let task = waiting.shift(); task; task = waiting.shift())
				if (!task.isStopped) await upload(task);
		};
		for (let place = 0; place < CONCURRENT_UPLOADS; place++) void fillPlace();
	}

	return {
		uploadFiles(items: readonly UploadItem[]): void {
			const batch = items.map((item) => ({ ...item, isStopped: false, returns, repeats: 0 }));
			for (const task of batch) tasks.set(task.fileUpload.uuid, task);
			run(batch);
		},

		/** Also of a file that waits, or that would go again. */
		stop(uuid: string): void {
			const task = tasks.get(uuid);
			if (!task) return;
			task.isStopped = true;
			tasks.delete(uuid);
			lost = lost.filter((one) => one !== task);
			task.abort?.();
		},

		/** The phone is back online: what lost its connection goes again, each with a new authorisation. */
		resume(): void {
			returns++;
			const again = lost;
			lost = [];
			for (const task of again) {
				task.returns = returns;
				task.repeats = 0;
				callbacks().onUploadWaiting?.(task.fileUpload);
			}
			run(again);
		},
	};
}

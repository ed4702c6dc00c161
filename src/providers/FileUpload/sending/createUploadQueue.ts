import { StatusCode } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { isDeviceOnline, outcomeOf } from "@/utils/network";
import { pause } from "@/utils/pause";
import type { FileUpload, GetUploadParams, SourceFile, UploadParams } from "../types";
import { type UploadFailure, uploadAssetToS3 } from "./uploadAssetToS3";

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
	/** `mayResume`: it found no way to the service, and goes again with `resume`. */
	onUploadError?: (upload: FileUpload, mayResume: boolean) => void;
}

export interface UploadItem {
	sourceFile: SourceFile;
	fileUpload: FileUpload;
}

interface Task extends UploadItem {
	isStopped: boolean;
	/** The storage has it; only the service hasn't confirmed it yet. */
	isStored?: boolean;
	abort?: () => void;
	/** How often the phone had come back online when it began. */
	returns: number;
	/** Since then. */
	repeats: number;
}

interface QueueOptions {
	/** Read anew at each use. */
	getUploadParams: () => GetUploadParams;
	/** What the service has to say once the storage has the file, such as its id. */
	confirm?: () => ((upload: FileUpload) => Promise<Partial<FileUpload>>) | undefined;
	callbacks: () => UploadCallbacks;
}

/** The address of a stored file: its name may hold "#" and "?", which would end the address there. */
const addressOf = ({ url, key, httpMethod }: UploadParams) =>
	httpMethod === "PUT"
		? url
		: `${encodeURI(url)}/${encodeURI(key).replace(/[#?]/g, encodeURIComponent)}`;

/**
 * Uploads the files of a screen, each batch four at a time.
 *
 * | variable | set by                                        | cleared by                         | always holds                              |
 * | -------- | --------------------------------------------- | ---------------------------------- | ----------------------------------------- |
 * | `tasks`  | `uploadFiles`                                 | arrival, stop, a failure for good  | whatever can still be stopped or go again |
 * | `lost`   | a failure for want of a connection            | the phone's return, stop           | part of `tasks`; none of them has a place |
 * | places   | a file that begins: each batch has its own    | its arrival, failure or stop       | a file in a place ends in one of these    |
 */
export function createUploadQueue({ getUploadParams, confirm, callbacks }: QueueOptions) {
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
			const failed = { ...fileUpload, status: StatusCode.Failed, errorMessage };
			callbacks().onUploadError?.(failed, Boolean(lostBy));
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

	function run(batch: Task[]): void {
		const waiting = [...batch];
		const fillPlace = async (): Promise<void> => {
			for (let task = waiting.shift(); task; task = waiting.shift())
				if (!task.isStopped) await upload(task);
		};
		for (let place = 0; place < CONCURRENT_UPLOADS; place++) void fillPlace();
	}

	/** What lost its connection goes again, each with a new authorisation. */
	function sendLost(): void {
		const again = lost;
		lost = [];
		for (const task of again) {
			task.returns = returns;
			task.repeats = 0;
			callbacks().onUploadWaiting?.(task.fileUpload);
		}
		run(again);
	}

	return {
		sendLost,

		uploadFiles(items: readonly UploadItem[]): void {
			const batch = items.map((item) => ({ ...item, isStopped: false, returns, repeats: 0 }));
			for (const task of batch) tasks.set(task.fileUpload.uuid, task);
			run(batch);
		},

		/** Something is on its way, or waits to be. */
		isBusy: () => tasks.size > 0,

		/** Also of a file that waits, or that would go again. */
		stop(uuid: string): void {
			const task = tasks.get(uuid);
			if (!task) return;
			task.isStopped = true;
			tasks.delete(uuid);
			lost = lost.filter((one) => one !== task);
			task.abort?.();
		},

		/** The phone is back online. */
		resume(): void {
			returns++;
			sendLost();
		},
	};
}

import type { SourceFile, UploadParams } from "../types";

/** For one attempt. */
const TIMEOUT = 600_000;
const REPEATS = 4;
/** What phones say of a connection that ended under way. */
const CLOSED = "Stream Closed";

/** What may be logged of a failure. The storage's answer repeats the signed request, so it stays here. */
export interface UploadFailure {
	status?: number;
	/** The storage's word, such as "AccessDenied". */
	code?: string;
	/** Of what may go well another time. */
	type?: "error" | "timeout";
	message?: string;
}

/** The service or the storage can't just now. */
export const isBusy = (status = 0): boolean => status === 408 || status === 429 || status >= 500;

interface UploadHandlers {
	/** `cancel` ends this attempt; `retries` counts those before it. */
	onStart: (cancel: () => void, retries?: number) => void;
	onProgress: (size: number, progress: number, cancel: () => void) => void;
	onComplete: (size: number) => void;
	onError: (failure: UploadFailure) => void;
	onCancel: () => void;
}

type Asset = Pick<UploadParams, "url" | "fields" | "httpMethod"> & { sourceFile: SourceFile };

/** On phones the address stands for the content, which never passes through the script. */
const contentOf = ({ file, uri, name, type }: SourceFile) =>
	file ?? ({ uri, name, type } as unknown as Blob);

function formWith(fields: Record<string, string>, sourceFile: SourceFile): FormData {
	const form = new FormData();
	for (const [name, value] of Object.entries(fields)) form.append(name, value);
	// Last: the storage ignores what follows it.
	if (sourceFile.file) form.append("file", sourceFile.file, sourceFile.name);
	else form.append("file", contentOf(sourceFile));
	return form;
}

/** Sends one file: as a form with the signed fields before it, or alone with the fields as headers. */
export function uploadAssetToS3(asset: Asset, handlers: UploadHandlers, retries = 0): void {
	const { sourceFile, url, fields = {}, httpMethod = "POST" } = asset;
	const request = new XMLHttpRequest();
	const cancel = () => request.abort();
	let size = sourceFile.size;

	request.open(httpMethod, url);
	request.timeout = TIMEOUT;
	request.upload.onprogress = ({ loaded, total }) => {
		if (!total) return;
		size = total;
		handlers.onProgress(size, loaded / total, cancel);
	};
	request.onload = () => {
		const { status, responseText } = request;
		if (status < 400) return handlers.onComplete(size);
		// An authorisation lasts some minutes, and a slow line may take longer.
		const mayPass = isBusy(status) || (status === 403 && /expired/i.test(responseText));
		const code = /<Code>(\w+)<\/Code>/.exec(responseText)?.[1];
		handlers.onError({ status, code, ...(mayPass && { type: "error" }) });
	};
	request.onerror = () => {
		if (request.responseText !== CLOSED) return handlers.onError({ type: "error" });
		if (retries < REPEATS) return uploadAssetToS3(asset, handlers, retries + 1);
		const message = `${CLOSED} - Attempts:  ${REPEATS + 1}, no more retries.`;
		handlers.onError({ type: "error", message });
	};
	request.ontimeout = () => {
		const message = `timeout occurred after ${TIMEOUT} ms when uploading asset to S3`;
		handlers.onError({ type: "timeout", message });
	};
	request.onabort = handlers.onCancel;

	handlers.onStart(cancel, retries || undefined);
	if (httpMethod === "POST") return request.send(formWith(fields, sourceFile));
	for (const [name, value] of Object.entries(fields)) request.setRequestHeader(name, value);
	request.send(contentOf(sourceFile));
}

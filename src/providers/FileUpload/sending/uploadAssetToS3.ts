import { files } from "@/platform/files";
import { isHtmlPage, outcomeOf } from "@/utils/network";
import type { SourceFile, UploadParams } from "../types";

/** After this time without progress an attempt ends. */
const TIMEOUT_MS = 600_000;
const MAX_RETRIES = 4;
/** The phones' error message if the connection ended during the upload. */
const CONNECTION_CLOSED = "Stream Closed";

/** The loggable parts of a failure. The storage's response is left out, since it repeats the signed request. */
export interface UploadFailure {
	status?: number;
	/** The storage's error code, such as "AccessDenied". */
	code?: string;
	/** Set if another attempt may succeed. */
	type?: "error" | "timeout";
	message?: string;
}

/** Whether the upload succeeded. A guest network's login page also has status 200. */
function isSuccess(status: number, text: string): boolean {
	if (status === 201 || status === 204) return true;
	return status === 200 && !isHtmlPage(text) && !text.includes("<Error>");
}

interface UploadHandlers {
	/** `cancel` ends this attempt. `retries` is the number of earlier ones. */
	onStart: (cancel: () => void, retries?: number) => void;
	onProgress: (size: number, progress: number, cancel: () => void) => void;
	onComplete: (size: number) => void;
	onError: (failure: UploadFailure) => void;
	onCancel: () => void;
}

type Asset = Pick<UploadParams, "url" | "fields" | "httpMethod"> & { sourceFile: SourceFile };

/** Uploads a file: with POST as a form with the signed fields first, or with PUT and the fields as headers. */
export function uploadAssetToS3(asset: Asset, handlers: UploadHandlers, retries = 0): void {
	const { sourceFile, url, fields = {}, httpMethod = "POST" } = asset;
	let cancelRequest: (() => void) | undefined;
	const cancel = () => cancelRequest?.();
	let size = sourceFile.size;
	handlers.onStart(cancel, retries || undefined);
	cancelRequest = files.send(
		{ url, fields, httpMethod, timeout: TIMEOUT_MS, file: sourceFile },
		{
			onProgress(sent, total) {
				if (!total) return;
				size = total;
				handlers.onProgress(size, sent / total, cancel);
			},
			onResponse(status, text) {
				if (isSuccess(status, text)) return handlers.onComplete(size);
				// An authorisation expires after some minutes, which a slow upload may exceed.
				const isExpired = status === 403 && /expired/i.test(text);
				const outcome = outcomeOf({ statusCode: status, bodyText: text });
				const mayRetry = isExpired || outcome !== "refused";
				const code = /<Code>(\w+)<\/Code>/.exec(text)?.[1];
				handlers.onError({ status, code, ...(mayRetry && { type: "error" }) });
			},
			onFailure(reason) {
				if (reason !== CONNECTION_CLOSED) return handlers.onError({ type: "error" });
				if (retries < MAX_RETRIES) return uploadAssetToS3(asset, handlers, retries + 1);
				const message = `${CONNECTION_CLOSED} - Attempts:  ${MAX_RETRIES + 1}, no more retries.`;
				handlers.onError({ type: "error", message });
			},
			onTimeout() {
				const message = `timeout occurred after ${TIMEOUT_MS} ms when uploading asset to S3`;
				handlers.onError({ type: "timeout", message });
			},
			onCancel: handlers.onCancel,
		},
	);
}

import type { Failure } from "./types";

/** The app's error numbers by the library's error codes. */
const errorNumbers: Record<string, number> = {
	NOT_CONNECTED_TO_READER: 1100,
	BLUETOOTH_DISCONNECTED: 1100,
	BLUETOOTH_RECONNECT_STARTED: 1100,
	USB_DISCONNECTED: 1100,
	ALREADY_CONNECTED_TO_READER: 1110,
};

/** An error of the app itself, in the form of the library's errors. */
export class ReaderError extends Error {
	constructor(
		readonly code: string,
		message: string,
	) {
		super(message);
	}
}

/** The error as the app's events report it. */
export function toFailure(error: unknown): Failure {
	const { name, message, code, nativeErrorCode, apiError } = (error ?? {}) as {
		name?: string;
		message?: string;
		code?: string;
		nativeErrorCode?: string;
		apiError?: { message?: string };
	};
	return {
		// iPhones append a hint to the processor's own message.
		errorMessage: apiError?.message || message || String(error),
		// iPhones' own error numbers are more precise, e.g. for declined terms, which are "CANCELED" otherwise.
		errorCode: errorNumbers[code ?? ""] ?? (Number(nativeErrorCode) || undefined),
		reason: name === "TimeoutError" ? "REQUEST_TIMED_OUT" : code,
	};
}

/** The library returns errors instead of throwing them. */
export function resultOrThrow<Result extends { error?: unknown }>(result: Result) {
	if (result.error) throw result.error;
	return result as Extract<Result, { error?: undefined }>;
}

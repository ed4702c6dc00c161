import type { Owner } from "@/utils/storage";

/** Describes the last attempt to send a write. */
export interface SendAttempt {
	/** When the write was sent last, by the service's clock. */
	at: string;
	/** Tells later whether the write has arrived: mostly what the service had before the write was first sent. */
	before?: unknown;
}

/** The operation context that the offline clients' links share. */
export interface WriteContext {
	/** The user who made the write. It is only sent with that user's token. */
	owner?: Owner;
	/** The write's key in the phone's storage. Only stored writes have one. They are retried without a limit. */
	storedAs?: string;
	serializationKey?: string;
	/** The caller does its own retries, with a check before each, so `retryLink` doesn't repeat the operation. */
	retriesItself?: boolean;
	headers?: Record<string, string>;
	/** The optimistic response, which Apollo adds to the context. */
	optimisticResponse?: Record<string, unknown>;
	/** What the service had right before the write was sent. Undefined if it didn't say. */
	before?: unknown;
	[member: string]: unknown;
}

/** Milliseconds since the app started, even if the user changes the phone's clock. */
export const millisecondsSinceStart = (): number => performance.now();

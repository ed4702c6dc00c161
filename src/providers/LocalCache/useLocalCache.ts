import type { LocalCacheKeys } from "./LocalCacheKeys";

export interface LocalCache {
	/** What was kept for this key and object, if anything. */
	applyFromLocalCache: () => unknown;
	setLocalCache: (data: unknown) => void;
	removeLocalCache: () => void;
}

const nothing: LocalCache = {
	applyFromLocalCache: () => undefined,
	setLocalCache: () => undefined,
	removeLocalCache: () => undefined,
};

/** So far nothing is kept. */
export const useLocalCache = (
	_key: LocalCacheKeys,
	_options?: { id?: string | string[] },
	_isWritingSuspended?: boolean,
): LocalCache => nothing;

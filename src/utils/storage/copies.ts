import {
	ACCOUNT_FEATURES_STORAGE_KEY,
	ACCOUNT_RIGHTS_STORAGE_KEY,
	ACCOUNT_STORAGE_KEY,
	COMPANY_DETAILS_STORAGE_KEY,
	DAY_STORAGE_KEY,
	FLAGS_STORAGE_KEY,
	JOB_FORMS_STORAGE_KEY,
	PROFILE_STORAGE_KEY,
	USER_STORAGE_KEY,
} from "./keys";
import { storage } from "./storage";
import { storeOptional } from "./storeOptional";

/**
 * Copies of the service's last responses, for starts without a network. Raise a copy's version whenever its shape
 * changes: copies of other versions are ignored.
 */
export const COPY_VERSIONS = {
	[USER_STORAGE_KEY]: 1,
	[ACCOUNT_STORAGE_KEY]: 1,
	[ACCOUNT_RIGHTS_STORAGE_KEY]: 1,
	[ACCOUNT_FEATURES_STORAGE_KEY]: 1,
	[FLAGS_STORAGE_KEY]: 1,
	[JOB_FORMS_STORAGE_KEY]: 1,
	[PROFILE_STORAGE_KEY]: 1,
	[COMPANY_DETAILS_STORAGE_KEY]: 1,
	[DAY_STORAGE_KEY]: 1,
} as const;
type CopyKey = keyof typeof COPY_VERSIONS;

/** Stored beside the copy's own fields, so that code which reads the raw object still finds them. */
interface Versioned {
	copyVersion?: unknown;
}

export const storeCopy = (key: CopyKey, copy: object): void =>
	storeOptional(key, { ...copy, copyVersion: COPY_VERSIONS[key] });

/** Undefined if there is no copy, or only one of another version. */
export function readCopy<T extends object>(key: CopyKey): T | undefined {
	const { copyVersion, ...copy } = storage.readObject<Versioned>(key) ?? {};
	return copyVersion === COPY_VERSIONS[key] ? (copy as T) : undefined;
}

/** Called when the app fails to start. The service has all of this; unsent work and drafts aren't copies. */
export const deleteCopies = (): void => storage.multiRemove(Object.keys(COPY_VERSIONS));

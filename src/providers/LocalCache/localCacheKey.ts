import { KEY_PREFIX, type LocalCacheKeys, type Owner, userStorageKey } from "@/utils/storage";

interface KeyParts extends Partial<Owner> {
	/** The id of the record that the data belongs to. */
	customId?: string;
}

/** Builds a storage key. Account, user and record are only part of it if the data belongs to them. */
export const generateLocalCacheKey = (
	key: LocalCacheKeys,
	{ customId, ...owner }: KeyParts = {},
): string => userStorageKey(KEY_PREFIX, [customId, key], owner);

/** Whether `storageKey` is the key of a record's data, whichever user it belongs to. */
export const isStorageKeyOfRecord = (
	storageKey: string,
	key: LocalCacheKeys,
	customId: string,
): boolean => storageKey.endsWith(`:${customId}:${key}`);

/** Joins the parts of a record's id. Undefined for other values. */
export function buildCustomId(id: unknown): string | undefined {
	if (Array.isArray(id)) return id.join(":");
	return typeof id === "string" ? id : undefined;
}

import { subDays } from "date-fns";
import { device } from "@/platform/device";
import { KEY_PREFIX, LocalCacheKeys, storage } from "@/utils/storage";

/** A date in the phone's storage, which only holds JSON. */
interface StoredDate {
	$date: number | null;
}
const isStoredDate = (value: object): value is StoredDate =>
	"$date" in value && Object.keys(value).length === 1;

const isPlainObject = (value: unknown): value is object =>
	typeof value === "object" && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** Converts the elements of a list or the fields of an object. */
function mapParts(value: unknown, convert: (part: unknown) => unknown): unknown {
	if (Array.isArray(value)) return value.map(convert);
	if (!isPlainObject(value)) return value;
	const entries = Object.entries(value).map(([key, part]) => [key, convert(part)]);
	return Object.fromEntries(entries);
}

function withStoredDates(value: unknown): unknown {
	if (value instanceof Date) return { $date: value.getTime() };
	return mapParts(value, withStoredDates);
}

/** Restores the dates in a stored draft. */
export function restoreDates(value: unknown): unknown {
	if (!isPlainObject(value) || !isStoredDate(value)) return mapParts(value, restoreDates);
	// JSON has no invalid date, and stores null.
	return new Date(value.$date ?? Number.NaN);
}

/** Unsaved input of a form. */
export interface Draft {
	data: unknown;
	/** The app's version. The form's fields may have changed since. */
	version: string;
	timestamp: string;
	customId?: string;
}

export const createDraft = (data: unknown, customId?: string): Draft => ({
	data: withStoredDates(data),
	version: device.appVersion(),
	timestamp: new Date().toISOString(),
	customId,
});

export const isDataTwoWeeksOld = ({ timestamp }: { timestamp: string }): boolean =>
	new Date(timestamp) < subDays(new Date(), 14);

/** Drafts that never expire: answers given on site, which can't be given again, and notes, also refused ones. */
const PERMANENT_DRAFTS = [
	LocalCacheKeys.JOB_FORM_EDIT,
	LocalCacheKeys.NOTE_DRAFT,
	LocalCacheKeys.NOTE_EDIT,
];

/** Entries without a version or a time aren't drafts, and stay. */
export function shouldDeleteData(key: string, entry: Partial<Draft> | undefined): boolean {
	if (PERMANENT_DRAFTS.some((name) => key.endsWith(`:${name}`))) return false;
	const { version, timestamp } = entry ?? {};
	if (version === undefined || timestamp === undefined) return false;
	return version !== device.appVersion() || isDataTwoWeeksOld({ timestamp });
}

const getLocalCacheKeys = () =>
	storage.getAllKeys().filter((key) => key.startsWith(`${KEY_PREFIX}:`));

/** Removes entries that `LocalCacheKeys` doesn't name: the app no longer has their forms. */
export function deleteOrphanedKeys(): void {
	const names = Object.values(LocalCacheKeys);
	const isOrphaned = (key: string) => !names.some((name) => key.endsWith(name));
	storage.multiRemove(getLocalCacheKeys().filter(isOrphaned));
}

export function deleteStaleValues(): void {
	const isStale = (key: string) => shouldDeleteData(key, storage.readObject<Partial<Draft>>(key));
	storage.multiRemove(getLocalCacheKeys().filter(isStale));
}

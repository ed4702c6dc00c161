import { subDays } from "date-fns";
import { AppState } from "react-native";
import { device } from "@/platform/device";
import { isAppAway } from "@/utils/appState";
import { KEY_PREFIX, LocalCacheKeys, storage, storeOptional } from "@/utils/storage";

/** A date in the phone's storage, which only holds JSON. */
interface StoredDate {
	$date: number;
}
const isStoredDate = (value: object): value is StoredDate =>
	"$date" in value && Object.keys(value).length === 1;

const isPlainObject = (value: unknown): value is object =>
	typeof value === "object" && value !== null && Object.getPrototypeOf(value) === Object.prototype;

function mapRecords(value: unknown, map: (value: unknown) => unknown): unknown {
	if (Array.isArray(value)) return value.map(map);
	if (!isPlainObject(value)) return value;
	return Object.fromEntries(Object.entries(value).map(([key, part]) => [key, map(part)]));
}

const withStoredDates = (value: unknown): unknown =>
	value instanceof Date ? { $date: value.getTime() } : mapRecords(value, withStoredDates);

/** Restores the dates in a stored draft. */
export const restoreDates = (value: unknown): unknown =>
	isPlainObject(value) && isStoredDate(value)
		? new Date(value.$date ?? Number.NaN)
		: mapRecords(value, restoreDates);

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
const isForGood = (key: string): boolean =>
	[LocalCacheKeys.JOB_FORM_EDIT, LocalCacheKeys.NOTE_DRAFT, LocalCacheKeys.NOTE_EDIT].some((name) =>
		key.endsWith(`:${name}`),
	);

/** Entries without a version or a time aren't drafts, and stay. */
export function shouldDeleteData(key: string, entry: Partial<Draft> | undefined): boolean {
	if (isForGood(key)) return false;
	const { version, timestamp } = entry ?? {};
	if (version === undefined || timestamp === undefined) return false;
	return version !== device.appVersion() || isDataTwoWeeksOld({ timestamp });
}

const keptKeys = () => storage.getAllKeys().filter((key) => key.startsWith(`${KEY_PREFIX}:`));

/** Removes entries that `LocalCacheKeys` doesn't name: the app no longer has their forms. */
export function deleteOrphanedKeys(): void {
	const names = Object.values(LocalCacheKeys);
	storage.multiRemove(keptKeys().filter((key) => !names.some((name) => key.endsWith(name))));
}

export function deleteStaleValues(): void {
	storage.multiRemove(
		keptKeys().filter((key) => shouldDeleteData(key, storage.readObject<Partial<Draft>>(key))),
	);
}

/** Debounces writing while the user types. */
export const debounceTime = 300;
/** Limits the debounce for forms that change all the time, for instance during uploads. */
const LONGEST_WAIT = 2000;

let pending: ReturnType<typeof setTimeout> | undefined;
let write: (() => void) | undefined;
let writtenKey: string | undefined;
let waitsSince: number | undefined;

/** Writes the draft after a short pause in typing. Another form's draft that still waits for that is written at once. */
export function scheduleDraftWrite(key: string, draft: Draft): void {
	if (key !== writtenKey) writeDraftNow();
	clearTimeout(pending);
	waitsSince ??= Date.now();
	const longest = Math.max(0, waitsSince + LONGEST_WAIT - Date.now());
	writtenKey = key;
	write = () => {
		cancelDraftWrite(key);
		storeOptional(key, draft);
	};
	pending = setTimeout(write, Math.min(debounceTime, longest));
}
/** Cancels the draft's own write: another form may have one that still waits. */
export function cancelDraftWrite(key: string): void {
	if (key !== writtenKey) return;
	clearTimeout(pending);
	write = undefined;
	waitsSince = undefined;
}

/** Call this before sending something, since the app may end before the answer. */
export const writeDraftNow = (): void => write?.();

// On Android, timers stop in the background, and the app may be ended there.
AppState.addEventListener("change", () => isAppAway() && writeDraftNow());

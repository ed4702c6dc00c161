import { subDays } from "date-fns";
import { AppState } from "react-native";
import { device } from "@/platform/device";
import { isAppAway } from "@/utils/appState";
import { KEY_PREFIX, remember, storage } from "@/utils/storage";
import { LocalCacheKeys } from "./LocalCacheKeys";

/** A date as it is written to the phone's store, which knows only texts and numbers. */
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

/** What the form held, as it held it. */
export const restoreDates = (value: unknown): unknown =>
	isPlainObject(value) && isStoredDate(value)
		? new Date(value.$date ?? Number.NaN)
		: mapRecords(value, restoreDates);

/** What somebody has typed into a form and not saved. */
export interface Draft {
	data: unknown;
	/** Of the app: the fields of another version may have changed. */
	version: string;
	timestamp: string;
	customId?: string;
}

export const draftOf = (data: unknown, customId?: string): Draft => ({
	data: withStoredDates(data),
	version: device.appVersion(),
	timestamp: new Date().toISOString(),
	customId,
});

export const isDataTwoWeeksOld = ({ timestamp }: { timestamp: string }): boolean =>
	new Date(timestamp) < subDays(new Date(), 14);

/**
 * Answers given on site, which nobody can give again, and which are laid over whatever the form asks now; and notes,
 * among them those that the service has refused.
 */
const isForGood = (key: string): boolean =>
	[LocalCacheKeys.JOB_FORM_EDIT, LocalCacheKeys.NOTE_DRAFT, LocalCacheKeys.NOTE_EDIT].some((name) =>
		key.endsWith(`:${name}`),
	);

/** What is kept beside the drafts has neither a version nor a time, and stays. */
export function shouldDeleteData(key: string, entry: Partial<Draft> | undefined): boolean {
	if (isForGood(key)) return false;
	const { version, timestamp } = entry ?? {};
	if (version === undefined || timestamp === undefined) return false;
	return version !== device.appVersion() || isDataTwoWeeksOld({ timestamp });
}

const keptKeys = () => storage.getAllKeys().filter((key) => key.startsWith(`${KEY_PREFIX}:`));

/** Removes what belongs to forms that the app no longer has. */
export function deleteOrphanedKeys(): void {
	const names = Object.values(LocalCacheKeys);
	storage.multiRemove(keptKeys().filter((key) => !names.some((name) => key.endsWith(name))));
}

export function deleteStaleValues(): void {
	storage.multiRemove(
		keptKeys().filter((key) => shouldDeleteData(key, storage.readObject<Partial<Draft>>(key))),
	);
}

/** So that typing doesn't write at every key. */
export const debounceTime = 300;
/** A form that never rests, as one with running uploads, is kept all the same. */
const LONGEST_WAIT = 2000;

let pending: ReturnType<typeof setTimeout> | undefined;
let write: (() => void) | undefined;
let waitsSince: number | undefined;

/** One write waits at a time, whatever its key. */
export function writeSoon(key: string, draft: Draft): void {
	clearTimeout(pending);
	waitsSince ??= Date.now();
	const longest = Math.max(0, waitsSince + LONGEST_WAIT - Date.now());
	write = () => {
		cancelWrite();
		remember(key, draft);
	};
	pending = setTimeout(write, Math.min(debounceTime, longest));
}
export function cancelWrite(): void {
	clearTimeout(pending);
	write = undefined;
	waitsSince = undefined;
}

/** Before something is sent: the app may end while it is on its way. */
export const writeDraftNow = (): void => write?.();

// An Android behind another app runs no timer any more, and may be ended there.
AppState.addEventListener("change", () => isAppAway() && writeDraftNow());

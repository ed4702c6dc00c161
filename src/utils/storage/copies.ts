import { recordError } from "../logging";
import {
	ACCOUNT_FEATURES_STORAGE_KEY,
	ACCOUNT_RIGHTS_STORAGE_KEY,
	ACCOUNT_STORAGE_KEY,
	COMPANY_DETAILS_STORAGE_KEY,
	DAY_STORAGE_KEY,
	FLAGS_STORAGE_KEY,
	JOB_FORMS_STORAGE_KEY,
	OLD_HOURS_STORAGE_KEY,
	PROFILE_STORAGE_KEY,
	USER_STORAGE_KEY,
} from "./keys";
import { isSameOwner, type Owner, signedInOwner } from "./signedInOwner";
import { storage } from "./storage";
import { storeOptional } from "./storeOptional";

/**
 * Copies of the service's last answers, for starts without a network. Raise a copy's version whenever its shape
 * changes: copies of other versions are ignored.
 */
const VERSIONS = {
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
type CopyKey = keyof typeof VERSIONS;

/** Stored beside the copy's own fields, so that code which reads the raw object still finds them. */
interface Versioned {
	copyVersion?: unknown;
}

export const storeCopy = (key: CopyKey, copy: object): void =>
	storeOptional(key, { ...copy, copyVersion: VERSIONS[key] });

/** Undefined if there is no copy, or only one of another version. */
export function readCopy<T extends object>(key: CopyKey): T | undefined {
	const { copyVersion, ...copy } = storage.readObject<Versioned>(key) ?? {};
	return copyVersion === VERSIONS[key] ? (copy as T) : undefined;
}

/** Called when the app fails to start. The service has all of this; unsent work and drafts aren't copies. */
export const deleteCopies = (): void => storage.multiRemove(Object.keys(VERSIONS));

/** An answer of the service that the user's day screens show. */
export interface StoredDayQuery {
	/** The operation's name. */
	name: string;
	variables: Record<string, unknown>;
	data: Record<string, unknown>;
	/** The start of the business's day to which the copy belongs. */
	day: string;
	takenAt: number;
}

export const isTimeSheetQuery = ({ name }: Pick<StoredDayQuery, "name">): boolean =>
	name === "TimeSheetEntries";

interface Day {
	/** The queries' texts, by operation name. */
	documents: Record<string, string>;
	copies: StoredDayQuery[];
}

/** Takes JSON strings, since most copies haven't changed and needn't be serialised again. */
export function writeStoredDay(documents: Day["documents"], copies: readonly string[]): void {
	const head = { copyVersion: VERSIONS[DAY_STORAGE_KEY], ...signedInOwner(), documents };
	try {
		const text = `${JSON.stringify(head).slice(0, -1)},"copies":[${copies}]}`;
		storage.write(DAY_STORAGE_KEY, text);
		storage.remove(OLD_HOURS_STORAGE_KEY);
	} catch (error) {
		// An outdated copy would be shown as the latest state.
		deleteStoredDay();
		recordError(error);
	}
}

/** Excludes another user's day, and hours that are older than the last clock-in or clock-out. */
export function readStoredDay(): Day | undefined {
	const day = readCopy<Day & Owner>(DAY_STORAGE_KEY);
	if (!day || !isSameOwner(day, signedInOwner())) return undefined;
	const hasOldHours = storage.readBoolean(OLD_HOURS_STORAGE_KEY);
	const copies = day.copies.filter((copy) => !hasOldHours || !isTimeSheetQuery(copy));
	return { ...day, copies };
}

/**
 * Marks the stored hours as outdated after an answered clock-in or clock-out. Until the day is stored again, a restart
 * would otherwise offer to clock in a user who is clocked in.
 */
export function markHoursOutdated(): void {
	try {
		storage.write(OLD_HOURS_STORAGE_KEY, true);
	} catch {
		deleteStoredDay();
	}
}

export const deleteStoredDay = (): void => storage.remove(DAY_STORAGE_KEY);

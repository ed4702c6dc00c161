import { recordError } from "../logging";
import {
	ACCOUNT_FEATURES_STORAGE_KEY,
	ACCOUNT_RIGHTS_STORAGE_KEY,
	ACCOUNT_STORAGE_KEY,
	COMPANY_DETAILS_STORAGE_KEY,
	DAY_STORAGE_KEY,
	FLAGS_STORAGE_KEY,
	OLD_HOURS_STORAGE_KEY,
	PROFILE_STORAGE_KEY,
	USER_STORAGE_KEY,
} from "./keys";
import { remember } from "./remember";
import { isSameOwner, type Owner, signedInOwner } from "./signedInOwner";
import { storage } from "./storage";

/**
 * Copies of what the service said last, for a start without a network. Raise a copy's version whenever
 * its shape changes: what an older or newer app left on the phone then counts as none.
 */
const VERSIONS = {
	[USER_STORAGE_KEY]: 1,
	[ACCOUNT_STORAGE_KEY]: 1,
	[ACCOUNT_RIGHTS_STORAGE_KEY]: 1,
	[ACCOUNT_FEATURES_STORAGE_KEY]: 1,
	[FLAGS_STORAGE_KEY]: 1,
	[PROFILE_STORAGE_KEY]: 1,
	[COMPANY_DETAILS_STORAGE_KEY]: 1,
	[DAY_STORAGE_KEY]: 1,
} as const;
type CopyKey = keyof typeof VERSIONS;

/** Stands beside the copy's own members, so that these stay where everybody finds them. */
interface Versioned {
	copyVersion?: unknown;
}

export const rememberCopy = (key: CopyKey, copy: object): void =>
	remember(key, { ...copy, copyVersion: VERSIONS[key] });

/** Nothing when there is no copy, or one of another version. */
export function readCopy<T extends object>(key: CopyKey): T | undefined {
	const { copyVersion, ...copy } = storage.readObject<Versioned>(key) ?? {};
	return copyVersion === VERSIONS[key] ? (copy as T) : undefined;
}

/** When the app fails at its start: the service has all of it. Unsent work and drafts aren't copies. */
export const forgetCopies = (): void => storage.multiRemove(Object.keys(VERSIONS));

/** An answer of the service that shows somebody's day. */
export interface DayCopy {
	/** Of the operation. */
	name: string;
	variables: Record<string, unknown>;
	data: Record<string, unknown>;
	/** The start of the business's day to which it belongs. */
	day: string;
	takenAt: number;
}

export const isOfHours = ({ name }: Pick<DayCopy, "name">): boolean => name === "TimeSheetEntries";

interface Day {
	/** What was asked, by the operations' names. */
	documents: Record<string, string>;
	copies: DayCopy[];
}

/** Takes the copies as text, since most of them are the same as before. */
export function rememberDay(documents: Day["documents"], copies: readonly string[]): void {
	const head = { copyVersion: VERSIONS[DAY_STORAGE_KEY], ...signedInOwner(), documents };
	try {
		const text = `${JSON.stringify(head).slice(0, -1)},"copies":[${copies}]}`;
		storage.write(DAY_STORAGE_KEY, text);
		storage.remove(OLD_HOURS_STORAGE_KEY);
	} catch (error) {
		// An older state would be told as the last one.
		forgetDay();
		recordError(error);
	}
}

/** Nothing of anybody else's, and no hours that a clock has changed since. */
export function readDay(): Day | undefined {
	const day = readCopy<Day & Owner>(DAY_STORAGE_KEY);
	if (!day || !isSameOwner(day, signedInOwner())) return undefined;
	const hasOldHours = storage.readBoolean(OLD_HOURS_STORAGE_KEY);
	const copies = day.copies.filter((copy) => !hasOldHours || !isOfHours(copy));
	return { ...day, copies };
}

/**
 * A clock that was answered has left the phone's store before the day is kept anew. Should the app end right
 * then, the next start must not offer to clock in whoever is clocked in.
 */
export function outdateHours(): void {
	try {
		storage.write(OLD_HOURS_STORAGE_KEY, true);
	} catch {
		forgetDay();
	}
}

export const forgetDay = (): void => storage.remove(DAY_STORAGE_KEY);

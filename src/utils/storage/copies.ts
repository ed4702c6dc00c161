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
import { remember } from "./remember";
import { isSameOwner, type Owner, signedInOwner } from "./signedInOwner";
import { storage } from "./storage";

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

export const rememberCopy = (key: CopyKey, copy: object): void =>
	remember(key, { ...copy, copyVersion: VERSIONS[key] });

/** Undefined if there is no copy, or only one of another version. */
export function readCopy<T extends object>(key: CopyKey): T | undefined {
	const { copyVersion, ...copy } = storage.readObject<Versioned>(key) ?? {};
	return copyVersion === VERSIONS[key] ? (copy as T) : undefined;
}

/** Called when the app fails to start. The service has all of this; unsent work and drafts aren't copies. */
export const forgetCopies = (): void => storage.multiRemove(Object.keys(VERSIONS));

/** An answer of the service that the user's day screens show. */
export interface DayCopy {
	/** The operation's name. */
	name: string;
	variables: Record<string, unknown>;
	data: Record<string, unknown>;
	/** The start of the business's day to which the copy belongs. */
	day: string;
	takenAt: number;
}

export const isOfHours = ({ name }: Pick<DayCopy, "name">): boolean => name === "TimeSheetEntries";

interface Day {
	/** The queries' texts, by operation name. */
	documents: Record<string, string>;
	copies: DayCopy[];
}

/** Takes JSON strings, since most copies haven't changed and needn't be serialised again. */
export function rememberDay(documents: Day["documents"], copies: readonly string[]): void {
	const head = { copyVersion: VERSIONS[DAY_STORAGE_KEY], ...signedInOwner(), documents };
	try {
		const text = `${JSON.stringify(head).slice(0, -1)},"copies":[${copies}]}`;
		storage.write(DAY_STORAGE_KEY, text);
		storage.remove(OLD_HOURS_STORAGE_KEY);
	} catch (error) {
		// An outdated copy would be shown as the latest state.
		forgetDay();
		recordError(error);
	}
}

/** Excludes another user's day, and hours that are older than the last clock-in or clock-out. */
export function readDay(): Day | undefined {
	const day = readCopy<Day & Owner>(DAY_STORAGE_KEY);
	if (!day || !isSameOwner(day, signedInOwner())) return undefined;
	const hasOldHours = storage.readBoolean(OLD_HOURS_STORAGE_KEY);
	const copies = day.copies.filter((copy) => !hasOldHours || !isOfHours(copy));
	return { ...day, copies };
}

/**
 * Marks the stored hours as outdated after an answered clock-in or clock-out. Until the day is stored again, a restart
 * would otherwise offer to clock in a user who is clocked in.
 */
export function outdateHours(): void {
	try {
		storage.write(OLD_HOURS_STORAGE_KEY, true);
	} catch {
		forgetDay();
	}
}

export const forgetDay = (): void => storage.remove(DAY_STORAGE_KEY);

import { recordError } from "../logging";
import { COPY_VERSIONS, readCopy } from "./copies";
import { DAY_STORAGE_KEY, OLD_HOURS_STORAGE_KEY } from "./keys";
import { isSameOwner, type Owner, signedInOwner } from "./signedInOwner";
import { storage } from "./storage";

/** The result of a query whose data the user's day screens show. */
export interface StoredDayQuery {
	/** The operation's name. */
	name: string;
	variables: Record<string, unknown>;
	data: Record<string, unknown>;
	/** The start of the business's day to which the result belongs. */
	day: string;
	takenAt: number;
}

interface StoredDay {
	/** The queries' texts, by operation name. */
	documents: Record<string, string>;
	copies: StoredDayQuery[];
}

export const isTimeSheetQuery = ({ name }: Pick<StoredDayQuery, "name">): boolean =>
	name === "TimeSheetEntries";

/** Takes JSON strings, since most copies haven't changed and needn't be serialised again. */
export function writeStoredDay(documents: StoredDay["documents"], copies: readonly string[]): void {
	const head = { copyVersion: COPY_VERSIONS[DAY_STORAGE_KEY], ...signedInOwner(), documents };
	try {
		const headWithoutEnd = JSON.stringify(head).slice(0, -1);
		storage.write(DAY_STORAGE_KEY, `${headWithoutEnd},"copies":[${copies}]}`);
		storage.remove(OLD_HOURS_STORAGE_KEY);
	} catch (error) {
		// An outdated copy would be shown as the latest state.
		deleteStoredDay();
		recordError(error);
	}
}

/** Excludes another user's day, and hours that are older than the last clock-in or clock-out. */
export function readStoredDay(): StoredDay | undefined {
	const day = readCopy<StoredDay & Owner>(DAY_STORAGE_KEY);
	if (!day || !isSameOwner(day, signedInOwner())) return undefined;
	const hasOldHours = storage.readBoolean(OLD_HOURS_STORAGE_KEY);
	const copies = day.copies.filter((copy) => !hasOldHours || !isTimeSheetQuery(copy));
	return { ...day, copies };
}

/**
 * Marks the stored hours as outdated after a confirmed clock-in or clock-out. Until the day is stored again, a restart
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

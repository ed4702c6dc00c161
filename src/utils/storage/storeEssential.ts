import { recordError } from "../logging";
import { type Storable, storage } from "./storage";
import { deleteStoredDay } from "./storedDay";

/**
 * Stores data that can't be fetched again, and returns whether that worked. If the store is full, the copy of the day
 * is deleted first, since the service has all of it.
 */
export function storeEssential(key: string, value: Storable): boolean {
	try {
		storage.write(key, value);
		return true;
	} catch {
		deleteStoredDay();
	}
	try {
		storage.write(key, value);
		return true;
	} catch (error) {
		// What follows the key's prefix identifies a user or a record.
		recordError(error, { key: key.replace(/[:-].*/, "") });
		return false;
	}
}

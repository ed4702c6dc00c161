import { recordError } from "../logging";
import { deleteStoredDay } from "./copies";
import { type Storable, storage } from "./storage";

/**
 * Stores data that can't be fetched again, and returns whether that worked. If the store is full, the copy of the day
 * is deleted first, since the service has all of it.
 */
export function storeEssential(key: string, value: Storable): boolean {
	for (const makeRoom of [deleteStoredDay, undefined]) {
		try {
			storage.write(key, value);
			return true;
		} catch (error) {
			if (!makeRoom) recordError(error, { key: key.replace(/[:-].*/, "") });
			makeRoom?.();
		}
	}
	return false;
}

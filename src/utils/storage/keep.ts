import { recordError } from "../logging";
import { forgetDay } from "./copies";
import { type Storable, storage } from "./storage";

/**
 * Writes what nobody can give again, and answers whether the phone has it. Where its store is full, the copy of
 * the day goes first: the service has all of that.
 */
export function keep(key: string, value: Storable): boolean {
	for (const makeRoom of [forgetDay, undefined]) {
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

import { recordError } from "../logging";
import { type Storable, storage } from "./storage";

/** Writes what the app can do without: when the phone's store is full, that is reported and nothing else fails. */
export function remember(key: string, value: Storable): void {
	try {
		storage.write(key, value);
	} catch (error) {
		recordError(error);
	}
}

import { recordError } from "../logging";
import { type Storable, storage } from "./storage";

/** Stores data that the app can do without. If the store is full, the error is reported and not thrown. */
export function storeOptional(key: string, value: Storable): void {
	try {
		storage.write(key, value);
	} catch (error) {
		recordError(error);
	}
}

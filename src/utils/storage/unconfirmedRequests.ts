import { UNCONFIRMED_REQUEST_PREFIX } from "./keys";
import { type Storable, storage } from "./storage";
import { storeEssential } from "./storeEssential";
import { userStorageKey } from "./userStorageKey";

/** The prefix, the user's two ids, and the record's name, which may contain colons. */
const keyOf = (name: string): string => userStorageKey(UNCONFIRMED_REQUEST_PREFIX, [name]);
const nameOf = (key: string): string => key.split(":").slice(3).join(":");

/** Records of requests without a response yet, by name. Each user has their own. They survive restarts and logouts. */
export const unconfirmedRequests = {
	read: <Value>(name: string): Value | undefined => storage.readObject<Value>(keyOf(name)),
	/** Returns whether the record was stored. If not, the request must not be sent. */
	write: (name: string, value: Storable): boolean => storeEssential(keyOf(name), value),
	remove: (name: string): void => storage.remove(keyOf(name)),
	/** Changes the records with exactly this name, for all users of this phone. */
	updateAll<Value extends Storable>(name: string, update: (value: Value) => Value): void {
		for (const key of storage.getAllKeys()) {
			if (!key.startsWith(`${UNCONFIRMED_REQUEST_PREFIX}:`) || nameOf(key) !== name) continue;
			const value = storage.readObject<Value>(key);
			if (value) storeEssential(key, update(value));
		}
	},
};

import { keep } from "./keep";
import { signedInOwner } from "./signedInOwner";
import { type Storable, storage } from "./storage";
import { TRACE_PREFIX } from "./survivors";

/** Keys of people, then the trace's own name, which may hold colons itself. */
const keyOf = (name: string): string => {
	const { accountId, userId } = signedInOwner() ?? {};
	return [TRACE_PREFIX, accountId, userId, name].join(":");
};
const nameOf = (key: string): string => key.split(":").slice(3).join(":");

/**
 * What was sent and has no answer yet, by name. Each person has their own; they outlive the app and a logout.
 */
export const traces = {
	read: <Value>(name: string): Value | undefined => storage.readObject<Value>(keyOf(name)),
	/** Returns whether the phone has room for it. Without it nothing may be sent. */
	write: (name: string, value: Storable): boolean => keep(keyOf(name), value),
	remove: (name: string): void => storage.remove(keyOf(name)),
	/** The storage keys of exactly this name, of everybody who has used this phone. */
	keysOfAll: (name: string): string[] =>
		storage
			.getAllKeys()
			.filter((key) => key.startsWith(`${TRACE_PREFIX}:`) && nameOf(key) === name),
};

import { isFailure, safelyTry } from "../result";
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

/** What a full phone couldn't delete: it counts as gone while the app runs. */
const removed = new Set<string>();
const read = <Value>(key: string): Value | undefined =>
	removed.has(key) ? undefined : storage.readObject<Value>(key);

/**
 * What was sent and has no answer yet, by name. Each person has their own; they outlive the app and a logout.
 */
export const traces = {
	read: <Value>(name: string): Value | undefined => read(keyOf(name)),
	/** Returns whether the phone has room for it. Without it nothing may be sent. */
	write(name: string, value: Storable): boolean {
		const key = keyOf(name);
		const isKept = keep(key, value);
		if (isKept) removed.delete(key);
		return isKept;
	},
	remove(name: string): void {
		const key = keyOf(name);
		if (isFailure(safelyTry(() => storage.remove(key)))) removed.add(key);
	},
	/** Changes the traces of exactly this name, of everybody who has used this phone. */
	changeAll<Value extends Storable>(name: string, change: (value: Value) => Value): void {
		for (const key of storage.getAllKeys()) {
			if (!key.startsWith(`${TRACE_PREFIX}:`) || nameOf(key) !== name) continue;
			const value = read<Value>(key);
			if (value) keep(key, change(value));
		}
	},
};

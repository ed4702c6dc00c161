import { isFailure, safelyTry } from "../result";
import { keep } from "./keep";
import { signedInOwner } from "./signedInOwner";
import { type Storable, storage } from "./storage";
import { TRACE_PREFIX } from "./survivors";

/** The owner's ids, then the trace's name, which may contain colons. */
const keyOf = (name: string): string => {
	const { accountId, userId } = signedInOwner() ?? {};
	return [TRACE_PREFIX, accountId, userId, name].join(":");
};
const nameOf = (key: string): string => key.split(":").slice(3).join(":");

/** Keys that a full phone couldn't delete. They count as deleted while the app runs. */
const removed = new Set<string>();
const read = <Value>(key: string): Value | undefined =>
	removed.has(key) ? undefined : storage.readObject<Value>(key);

/** Records of requests without an answer yet, by name. Each user has their own. They survive restarts and logouts. */
export const traces = {
	read: <Value>(name: string): Value | undefined => read(keyOf(name)),
	/** Returns whether the trace was stored. If not, the request must not be sent. */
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
	/** Changes the traces with exactly this name, for all users of this phone. */
	changeAll<Value extends Storable>(name: string, change: (value: Value) => Value): void {
		for (const key of storage.getAllKeys()) {
			if (!key.startsWith(`${TRACE_PREFIX}:`) || nameOf(key) !== name) continue;
			const value = read<Value>(key);
			if (value) keep(key, change(value));
		}
	},
};

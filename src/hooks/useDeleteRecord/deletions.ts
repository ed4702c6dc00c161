import { useSyncExternalStore } from "react";

type Deletion = "running" | "done";

/** The records that are being deleted on this phone, and those that are gone, by their ids. */
const deletions = new Map<string, Deletion>();
const listeners = new Set<() => void>();

const listen = (listener: () => void) => {
	listeners.add(listener);
	return () => void listeners.delete(listener);
};

export function noteDeletion(id: string, deletion: Deletion | undefined): void {
	if (deletion) deletions.set(id, deletion);
	else deletions.delete(id);
	for (const listener of listeners) listener();
}

/** Whether this phone is deleting a record, or has deleted it. */
export const useDeletion = (id: string | undefined): Deletion | undefined =>
	useSyncExternalStore(listen, () => (id ? deletions.get(id) : undefined));

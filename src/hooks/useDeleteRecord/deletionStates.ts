import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";

type DeletionState = "running" | "done";

/** The records that this phone is deleting or has deleted, by id. */
const deletionStates = new Map<string, DeletionState>();
const { subscribe, notify } = createListeners();

export function setDeletionState(id: string, deletion: DeletionState | undefined): void {
	if (deletion) deletionStates.set(id, deletion);
	else deletionStates.delete(id);
	notify();
}

/** Whether this phone is deleting a record, or has deleted it. */
export const useDeletionState = (id: string | undefined): DeletionState | undefined =>
	useSyncExternalStore(subscribe, () => (id ? deletionStates.get(id) : undefined));

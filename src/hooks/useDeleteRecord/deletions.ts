import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";

type Deletion = "running" | "done";

/** The records that this phone is deleting or has deleted, by id. */
const deletions = new Map<string, Deletion>();
const { listen, tell } = createListeners();

export function noteDeletion(id: string, deletion: Deletion | undefined): void {
	if (deletion) deletions.set(id, deletion);
	else deletions.delete(id);
	tell();
}

/** Whether this phone is deleting a record, or has deleted it. */
export const useDeletion = (id: string | undefined): Deletion | undefined =>
	useSyncExternalStore(listen, () => (id ? deletions.get(id) : undefined));

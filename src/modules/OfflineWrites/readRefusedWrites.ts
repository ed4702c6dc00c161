import { forgetOrRest, keepWrite, type StoredWrite, storedWrites } from "@/graphql/offline";
import { keepRefusedNote } from "./keepRefusedNote";

type Refused = [key: string, write: StoredWrite];

/** Refused writes that the user hasn't read about. */
export const refusedWrites = (): Refused[] =>
	storedWrites().filter(([, { refusal }]) => refusal && !refusal.isRead);

export const isOutOfReach = ({ context, refusal }: StoredWrite): boolean =>
	context.objectType === "Note" && Boolean(refusal?.isOutOfReach);

export function markRead(refused: readonly Refused[]): void {
	for (const [key, write] of refused) {
		if (!isOutOfReach(write) && keepRefusedNote(write)) forgetOrRest(key);
		else keepWrite(key, { ...write, refusal: { messages: [], ...write.refusal, isRead: true } });
	}
}

/** Finds a refused note by its temporary id. */
export const findRefusedNote = (tempNoteId: string): Refused | undefined =>
	refusedWrites().find(
		([, { context }]) => context.objectType === "Note" && context.tempObjectId === tempNoteId,
	);

/**
 * Refused notes whose record was deleted, or that didn't fit into the phone's storage as a draft. The user can copy
 * them into the next new note.
 */
export const leftNotes = (): Refused[] =>
	storedWrites().filter(
		([, { context, refusal }]) => refusal?.isRead && context.objectType === "Note",
	);

import { forgetOrRest, keepWrite, type StoredWrite, storedWrites } from "@/graphql/offline";
import { keepRefusedNote } from "./keepRefusedNote";

type Refused = [key: string, write: StoredWrite];

/** What the service has refused, until its owner has read that. */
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

/** A note that was refused, by the id that the phone gave it. */
export const findRefusedNote = (tempNoteId: string): Refused | undefined =>
	refusedWrites().find(
		([, { context }]) => context.objectType === "Note" && context.tempObjectId === tempNoteId,
	);

/**
 * Notes whose record is gone, or that found no room behind it. The next one that their writer begins can take
 * them over.
 */
export const leftNotes = (): Refused[] =>
	storedWrites().filter(
		([, { context, refusal }]) => refusal?.isRead && context.objectType === "Note",
	);

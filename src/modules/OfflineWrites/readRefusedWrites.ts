import { deleteOrKeepStop, type StoredWrite, storedWrites, storeWrite } from "@/graphql/offline";
import { keepRefusedNote } from "./keepRefusedNote";

type RefusedWrite = [key: string, write: StoredWrite];

/** Refused writes that the user hasn't been told about. */
export const unreadRefusedWrites = (): RefusedWrite[] =>
	storedWrites().filter(([, { refusal }]) => refusal && !refusal.isRead);

export const isOutOfReach = ({ context, refusal }: StoredWrite): boolean =>
	context.objectType === "Note" && Boolean(refusal?.isOutOfReach);

export function markReadAndKeepNotes(refusedWrites: readonly RefusedWrite[]): void {
	for (const [key, write] of refusedWrites) {
		if (!isOutOfReach(write) && keepRefusedNote(write)) deleteOrKeepStop(key);
		else storeWrite(key, { ...write, refusal: { messages: [], ...write.refusal, isRead: true } });
	}
}

/** Finds a refused note by its temporary id. */
export const findRefusedNote = (tempNoteId: string): RefusedWrite | undefined =>
	unreadRefusedWrites().find(
		([, { context }]) => context.objectType === "Note" && context.tempObjectId === tempNoteId,
	);

/** Refused notes that couldn't become a draft: the record was deleted, or the phone was full. */
export const refusedNotesWithoutDraft = (): RefusedWrite[] =>
	storedWrites().filter(
		([, { context, refusal }]) => refusal?.isRead && context.objectType === "Note",
	);

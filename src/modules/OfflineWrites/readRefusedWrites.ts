import { deleteOrKeepStop, type StoredWrite, storedWrites, storeWrite } from "@/graphql/offline";
import { keepRefusedNote } from "./keepRefusedNote";

type Refused = [key: string, write: StoredWrite];

/** Refused writes that the user hasn't been told about. */
export const refusedWrites = (): Refused[] =>
	storedWrites().filter(([, { refusal }]) => refusal && !refusal.isRead);

export const isOutOfReach = ({ context, refusal }: StoredWrite): boolean =>
	context.objectType === "Note" && Boolean(refusal?.isOutOfReach);

export function markReadAndKeepNotes(refused: readonly Refused[]): void {
	for (const [key, write] of refused) {
		if (!isOutOfReach(write) && keepRefusedNote(write)) deleteOrKeepStop(key);
		else storeWrite(key, { ...write, refusal: { messages: [], ...write.refusal, isRead: true } });
	}
}

/** Finds a refused note by its temporary id. */
export const findRefusedNote = (tempNoteId: string): Refused | undefined =>
	refusedWrites().find(
		([, { context }]) => context.objectType === "Note" && context.tempObjectId === tempNoteId,
	);

/** Refused notes that couldn't become a draft: the record was deleted, or the phone was full. */
export const leftNotes = (): Refused[] =>
	storedWrites().filter(
		([, { context, refusal }]) => refusal?.isRead && context.objectType === "Note",
	);

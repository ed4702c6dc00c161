import { forgetWrite, type StoredWrite, storedWrites } from "@/graphql/offline";
import { keepRefusedNote } from "./keepRefusedNote";

/** What the service has refused, until its owner has read that. */
export const refusedWrites = () => storedWrites().filter(([, { refusal }]) => refusal);

export function markRead(refused: readonly [key: string, write: StoredWrite][]): void {
	for (const [key, write] of refused) {
		keepRefusedNote(write);
		forgetWrite(key);
	}
}

/** For the screen that has told the writer of a note by itself. */
export const markRefusedNoteRead = (tempNoteId: string): void =>
	markRead(
		refusedWrites().filter(
			([, { context }]) => context.objectType === "Note" && context.tempObjectId === tempNoteId,
		),
	);

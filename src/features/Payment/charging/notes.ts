import { storage, traces } from "@/utils/storage";
import type { Charge } from "./types";

/** A charge that was sent, and whose outcome isn't known yet. It stays on the phone until it is. */
export interface Note extends Charge {
	/** The payments that were there before. */
	paymentIds: readonly string[];
	/** By the phone's clock, in milliseconds. */
	sentAt: number;
}

export const notes = {
	read: (workObjectId: string): Note | undefined => traces.read<Note>(workObjectId),
	/** Returns whether the phone has room for it. Without it nothing may be sent. */
	write: (note: Note): boolean => traces.write(note.workObjectId, note),
	remove: (workObjectId: string): void => traces.remove(workObjectId),
	/**
	 * The payment that a charge has made. Where people share a phone, it isn't what somebody else's open charge
	 * is looking for.
	 */
	settle(workObjectId: string, paymentId: string): void {
		notes.remove(workObjectId);
		for (const key of traces.keysOfAll(workObjectId)) {
			const other = storage.readObject<Note>(key);
			if (other) storage.write(key, { ...other, paymentIds: [...other.paymentIds, paymentId] });
		}
	},
};

import { PAYMENT_UNDER_WAY_PREFIX, signedInOwner, storage } from "@/utils/storage";
import type { Charge } from "./types";

/** A charge that was sent, and whose outcome isn't known yet. It stays on the phone until it is. */
export interface Note extends Charge {
	/** The payments that were there before. */
	paymentIds: readonly string[];
	/** By the phone's clock, in milliseconds. */
	sentAt: number;
}

/** Each person's own: what another one charged on this phone is neither shown nor looked for. */
function keyOf(workObjectId: string): string {
	const owner = signedInOwner();
	if (!owner) throw new Error("Nobody is signed in");
	return [PAYMENT_UNDER_WAY_PREFIX, owner.accountId, owner.userId, workObjectId].join(":");
}

export const notes = {
	read: (workObjectId: string): Note | undefined => storage.readObject<Note>(keyOf(workObjectId)),
	/** Throws when the phone can't keep it: then nothing may be sent. */
	write: (note: Note): void => storage.write(keyOf(note.workObjectId), note),
	remove: (workObjectId: string): void => storage.remove(keyOf(workObjectId)),
	/**
	 * The payment that a charge has made. Where people share a phone, it isn't what somebody else's open charge
	 * is looking for.
	 */
	settle(workObjectId: string, paymentId: string): void {
		notes.remove(workObjectId);
		for (const key of storage.getAllKeys()) {
			if (!key.startsWith(`${PAYMENT_UNDER_WAY_PREFIX}:`) || !key.endsWith(`:${workObjectId}`))
				continue;
			const other = storage.readObject<Note>(key);
			if (other) storage.write(key, { ...other, paymentIds: [...other.paymentIds, paymentId] });
		}
	},
};

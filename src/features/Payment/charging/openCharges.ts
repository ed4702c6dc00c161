import { traces } from "@/utils/storage";
import type { Charge } from "./types";

/** A charge that was sent, and whose outcome isn't known yet. It stays on the phone until it is. */
export interface OpenCharge extends Charge {
	/** The payments that were there before. */
	paymentIds: readonly string[];
	/** By the phone's clock, in milliseconds. */
	sentAt: number;
}

/** None of these throws: what the phone can store never decides what is told of money that has moved. */
export const openCharges = {
	read: (workObjectId: string): OpenCharge | undefined => traces.read<OpenCharge>(workObjectId),
	/** Returns whether the phone has room for it. Without it nothing may be sent. */
	write: (open: OpenCharge): boolean => traces.write(open.workObjectId, open),
	remove: (workObjectId: string): void => traces.remove(workObjectId),
	/**
	 * Removes the charge that has made this payment. Where people share a phone, the payment isn't what somebody
	 * else's open charge is looking for.
	 */
	settle(workObjectId: string, paymentId: string): void {
		traces.remove(workObjectId);
		traces.changeAll<OpenCharge>(workObjectId, (other) => ({
			...other,
			paymentIds: [...other.paymentIds, paymentId],
		}));
	},
};

import { traces } from "@/utils/storage";
import type { Charge } from "./types";

/** A charge that was sent and whose outcome isn't known yet. It is stored on the phone until then. */
export interface OpenCharge extends Charge {
	/** The ids of the payments that existed before it was sent. */
	paymentIds: readonly string[];
	/** By the phone's clock, in milliseconds. */
	sentAt: number;
}

/** None of these throws: a storage error must not change what the user is told about a payment. */
export const openCharges = {
	read: (workObjectId: string): OpenCharge | undefined => traces.read<OpenCharge>(workObjectId),
	/** Returns false if the phone is full. The charge must not be sent then. */
	write: (open: OpenCharge): boolean => traces.write(open.workObjectId, open),
	remove: (workObjectId: string): void => traces.remove(workObjectId),
	/** Removes the charge that made this payment. Open charges of other users on this phone must not match it either. */
	settle(workObjectId: string, paymentId: string): void {
		traces.remove(workObjectId);
		traces.changeAll<OpenCharge>(workObjectId, (other) => ({
			...other,
			paymentIds: [...other.paymentIds, paymentId],
		}));
	},
};

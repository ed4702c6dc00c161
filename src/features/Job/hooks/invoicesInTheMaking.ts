import { useSyncExternalStore } from "react";
import { PAYMENT_UNDER_WAY_PREFIX, remember, signedInOwner, storage } from "@/utils/storage";

/**
 * Jobs from which this phone is making an invoice, or has tried to, by their ids. They stay until the job
 * has been fetched anew, also when its screen closes or the app ends meanwhile: before that nobody knows
 * what is billed.
 */
interface Making {
	/** The service hasn't answered yet, or the job isn't up to date yet. */
	isRunning: boolean;
	/** The row of the payment schedule that is billed. */
	scheduledInvoiceId?: string;
	/** The invoices that the job had before. */
	known: readonly string[];
}

const all = new Map<string, Making>();
const listeners = new Set<() => void>();

const listen = (listener: () => void) => {
	listeners.add(listener);
	return () => void listeners.delete(listener);
};

const keyOf = (jobId: string) => {
	const { accountId, userId } = signedInOwner() ?? {};
	return [PAYMENT_UNDER_WAY_PREFIX, accountId, userId, "invoiceOfJob", jobId].join(":");
};

export function invoiceInTheMaking(jobId: string): Making | undefined {
	const left = all.get(jobId) ?? storage.readObject<Making>(keyOf(jobId));
	return left && { ...left, isRunning: all.get(jobId)?.isRunning ?? false };
}

export function noteInvoiceInTheMaking(jobId: string, making: Making | undefined): void {
	if (making) {
		all.set(jobId, making);
		remember(keyOf(jobId), { ...making });
	} else {
		all.delete(jobId);
		storage.remove(keyOf(jobId));
	}
	for (const listener of listeners) listener();
}

export const useInvoiceInTheMaking = (jobId: string): Making | undefined =>
	useSyncExternalStore(listen, () => all.get(jobId));

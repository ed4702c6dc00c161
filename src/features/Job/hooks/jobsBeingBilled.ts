import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";

/** The part of a job to bill: an instalment, one visit, or everything if both are undefined. */
export interface BilledPart {
	scheduledInvoiceId?: string;
	visitId?: string;
}

/** The part of each job that is being billed, by the job's id. */
const partsBeingBilled = new Map<string, BilledPart>();
const listeners = createListeners();

export const isJobBeingBilled = (jobId: string): boolean => partsBeingBilled.has(jobId);

export function startBilling(jobId: string, part: BilledPart): void {
	partsBeingBilled.set(jobId, part);
	listeners.notify();
}

export function endBilling(jobId: string): void {
	partsBeingBilled.delete(jobId);
	listeners.notify();
}

export const usePartBeingBilled = (jobId: string): BilledPart | undefined =>
	useSyncExternalStore(listeners.subscribe, () => partsBeingBilled.get(jobId));

import { useState, useSyncExternalStore } from "react";
import { createSaveOnce, isSame } from "@/hooks/useSaveOnce";
import { type Begun, type Found, useMadeFrom, useTellOfTwins } from "@/modules/MadeFrom";
import { idsOf } from "@/utils/changeList";
import { createListeners } from "@/utils/listeners";

/** The part of a job to bill: an instalment, one visit, or everything if both are undefined. */
interface BilledPart {
	scheduledInvoiceId?: string;
	visitId?: string;
}

/** The jobs that are being billed, with the part of each. */
const underWay = new Map<string, BilledPart>();
const { listen, tell } = createListeners();
function note(jobId: string, part: BilledPart | undefined): void {
	if (part) underWay.set(jobId, part);
	else underWay.delete(jobId);
	tell();
}

export const usePartBeingBilled = (jobId: string): BilledPart | undefined =>
	useSyncExternalStore(listen, () => underWay.get(jobId));

interface Bill {
	jobId: string;
	part: BilledPart;
	/** The job's invoices that the user knows of. The user is asked about any others. If undefined, nothing is asked. */
	known?: Begun;
	/** Asks the user what is due. Until the answer, no other screen bills the job. Rejects with `cancelledByUser`. */
	ask?: () => Promise<void>;
	/** Makes the invoice and returns its id. Rejects with a `FormSubmitError`. */
	create: () => Promise<string>;
	/** Refreshes the screen. May fail. The job can be billed again only after that, unless there is no invoice. */
	finish?: () => Promise<unknown>;
}

/**
 * Bills a part of a job once, even if several screens ask for it or an answer is lost. Returns the invoice's id, or
 * undefined while the job is being billed already. If another user has billed that visit or instalment, it is the id
 * of that invoice.
 */
export function useBillJob(): (bill: Bill) => Promise<string | undefined> {
	const { askFirst, findAll } = useMadeFrom("invoice");
	const tellOfTwins = useTellOfTwins();
	// Kept while the screen is open, so that the next press finds an invoice whose answer was lost.
	const [saveOnce] = useState(() => createSaveOnce());
	return async ({ jobId, part, known, ask, create, finish }) => {
		if (underWay.has(jobId)) return undefined;
		note(jobId, part);
		try {
			await ask?.();
		} catch (error) {
			note(jobId, undefined);
			throw error;
		}
		const source = { jobId, ...part };
		let found: Found | undefined;
		const billed = saveOnce(
			{
				async prepare() {
					found = await askFirst(known, source);
				},
				save: async () => found?.invoiceOfPart ?? { id: await create() },
				async findAlike() {
					const { made, invoiceOfPart } = await askFirst(undefined, source);
					if (!part.scheduledInvoiceId && !part.visitId) return made;
					return invoiceOfPart ? [invoiceOfPart] : [];
				},
				isOther: (sent) => !isSame(sent, source),
			},
			source,
		);
		const refresh = () => finish?.().catch(() => undefined);
		// After a failure nothing waits for that: the next press looks for the invoice itself.
		void billed.then(refresh, () => void refresh()).then(() => note(jobId, undefined));
		const { id } = await billed;
		if (known)
			void tellOfTwins({
				own: id,
				known: [...known.ids, ...idsOf(found?.made)],
				findAll: () => findAll({ jobId }),
			});
		return id;
	};
}

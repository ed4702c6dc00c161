import { LAST_SALE_PREFIX, signedInOwner, storage, userStorageKey } from "@/utils/storage";

/**
 * The invoice of the last sale at the counter. Stored on the phone, since the charge may outlast the app, until the
 * sale is closed or the client is asked to pay online.
 */
export interface LastSale {
	clientId: string;
	invoiceId: string;
	/** The sale's lines and tax, which identify it. */
	sale: string;
	/** Found to be paid, but not shown yet. */
	paidAmount?: number;
}

/** Stored per seller. */
function keyOf(...parts: string[]): string {
	if (!signedInOwner()) throw new Error("Nobody is signed in");
	return userStorageKey(LAST_SALE_PREFIX, parts);
}

export const lastSale = {
	read: (): LastSale | undefined => storage.readObject<LastSale>(keyOf()),
	/** Throws if the phone can't store it: then nothing may be charged. */
	write: (sale: LastSale): void => storage.write(keyOf(), sale),
	/** Deletes the sale of this invoice, but not a newer one. */
	forget(invoiceId: string): void {
		if (lastSale.read()?.invoiceId === invoiceId) storage.remove(keyOf());
	},
};

let ending: Promise<unknown> = Promise.resolve();

/** While a sale is being given up, it is unknown whether its invoice still exists. */
export const saleCancellations = {
	add(work: Promise<unknown>): void {
		ending = Promise.allSettled([ending, work]);
	},
	wait: (): Promise<unknown> => ending,
};

/** Invoices of sales that were given up, until they are deleted. */
export const cancelledSales = {
	read: (): readonly string[] => storage.readObject<{ ids: string[] }>(keyOf("givenUp"))?.ids ?? [],
	add(invoiceId: string): void {
		const ids = new Set([...cancelledSales.read(), invoiceId]);
		storage.write(keyOf("givenUp"), { ids: [...ids] });
	},
	remove(invoiceId: string): void {
		const ids = cancelledSales.read().filter((id) => id !== invoiceId);
		if (ids.length) storage.write(keyOf("givenUp"), { ids });
		else storage.remove(keyOf("givenUp"));
	},
};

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

/** Each seller has their own. */
function getStorageKey(...parts: string[]): string {
	if (!signedInOwner()) throw new Error("Nobody is signed in");
	return userStorageKey(LAST_SALE_PREFIX, parts);
}

export const lastSale = {
	read: (): LastSale | undefined => storage.readObject<LastSale>(getStorageKey()),
	/** Throws if the phone can't store it: then nothing may be charged. */
	write: (sale: LastSale): void => storage.write(getStorageKey(), sale),
	/** Deletes the sale of this invoice, but not a newer one. */
	remove(invoiceId: string): void {
		if (lastSale.read()?.invoiceId === invoiceId) storage.remove(getStorageKey());
	},
};

let runningCancellations: Promise<unknown> = Promise.resolve();

/** While a sale is being cancelled, it is unknown whether its invoice still exists. */
export const saleCancellations = {
	add(cancellation: Promise<unknown>): void {
		runningCancellations = Promise.allSettled([runningCancellations, cancellation]);
	},
	wait: (): Promise<unknown> => runningCancellations,
};

const getCancelledSalesKey = () => getStorageKey("givenUp");

/** The invoices of cancelled sales, until they are deleted. */
export const cancelledSales = {
	read: (): readonly string[] =>
		storage.readObject<{ ids: string[] }>(getCancelledSalesKey())?.ids ?? [],
	add(invoiceId: string): void {
		const ids = new Set([...cancelledSales.read(), invoiceId]);
		storage.write(getCancelledSalesKey(), { ids: [...ids] });
	},
	remove(invoiceId: string): void {
		const ids = cancelledSales.read().filter((id) => id !== invoiceId);
		if (ids.length > 0) storage.write(getCancelledSalesKey(), { ids });
		else storage.remove(getCancelledSalesKey());
	},
};

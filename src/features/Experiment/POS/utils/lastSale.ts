import { LAST_SALE_PREFIX, signedInOwner, storage } from "@/utils/storage";

/**
 * The invoice that a sale was made into. It stays on the phone, since the charge may outlive the app, until
 * its success was seen or the sale was given up.
 */
export interface LastSale {
	clientId: string;
	invoiceId: string;
	/** Its lines and tax, which tell it from another one. */
	sale: string;
	/** It was found to be paid, and nobody has been told yet. */
	paidAmount?: number;
}

/** Each seller's own. */
function keyOf(...parts: string[]): string {
	const owner = signedInOwner();
	if (!owner) throw new Error("Nobody is signed in");
	return [LAST_SALE_PREFIX, owner.accountId, owner.userId, ...parts].join(":");
}

export const lastSale = {
	read: (): LastSale | undefined => storage.readObject<LastSale>(keyOf()),
	/** Throws when the phone can't keep it: then nothing may be charged. */
	write: (sale: LastSale): void => storage.write(keyOf(), sale),
	/** Leaves a newer one alone. */
	forget(invoiceId: string): void {
		if (lastSale.read()?.invoiceId === invoiceId) storage.remove(keyOf());
	},
};

let ending: Promise<unknown> = Promise.resolve();

/** While a sale is being given up nobody knows whether its invoice is still there to be paid. */
export const saleEnding = {
	add(work: Promise<unknown>): void {
		ending = Promise.allSettled([ending, work]);
	},
	wait: (): Promise<unknown> => ending,
};

/** Invoices of sales that were given up, until they are deleted. */
export const givenUpSales = {
	read: (): readonly string[] => storage.readObject<{ ids: string[] }>(keyOf("givenUp"))?.ids ?? [],
	add(invoiceId: string): void {
		const ids = new Set([...givenUpSales.read(), invoiceId]);
		storage.write(keyOf("givenUp"), { ids: [...ids] });
	},
	remove(invoiceId: string): void {
		const ids = givenUpSales.read().filter((id) => id !== invoiceId);
		if (ids.length) storage.write(keyOf("givenUp"), { ids });
		else storage.remove(keyOf("givenUp"));
	},
};

import { LAST_SALE_PREFIX, signedInOwner, storage } from "@/utils/storage";

/** The invoice that a sale was made into. It stays on the phone, since the charge may outlive the app. */
export interface LastSale {
	clientId: string;
	invoiceId: string;
	/** Its lines and tax, which tell it from another one. */
	sale: string;
	/** It was found to be paid, and nobody has been told yet. */
	paidAmount?: number;
}

function keyOf(): string {
	const owner = signedInOwner();
	if (!owner) throw new Error("Nobody is signed in");
	return [LAST_SALE_PREFIX, owner.accountId, owner.userId].join(":");
}

/** Each seller's own. */
export const lastSale = {
	read: (): LastSale | undefined => storage.readObject<LastSale>(keyOf()),
	/** Throws when the phone can't keep it: then nothing may be charged. */
	write: (sale: LastSale): void => storage.write(keyOf(), sale),
	forget: (): void => storage.remove(keyOf()),
};

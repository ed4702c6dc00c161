import { SESSION_STORAGE_KEY } from "./keys";
import { storage } from "./storage";

/** The user to whom data belongs. Both ids are decimal strings. */
export interface Owner {
	accountId: string;
	userId: string;
}

/** The signed-in user, for code that runs without screens or before them. */
export function signedInOwner(): Owner | undefined {
	const { accountId, userId } = storage.readObject<Partial<Owner>>(SESSION_STORAGE_KEY) ?? {};
	return accountId && userId ? { accountId, userId } : undefined;
}

export const isSameOwner = (one: Owner | undefined, other: Owner | undefined): boolean =>
	one?.userId === other?.userId && one?.accountId === other?.accountId;

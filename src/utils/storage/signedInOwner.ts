import { SESSION_STORAGE_KEY } from "./keys";
import { storage } from "./storage";

/** Whose data something is. Both are decimal texts. */
export interface Owner {
	accountId: string;
	userId: string;
}

/** Who is signed in, for code that runs without screens or before them. */
export function signedInOwner(): Owner | undefined {
	const { accountId, userId } = storage.readObject<Partial<Owner>>(SESSION_STORAGE_KEY) ?? {};
	return accountId && userId ? { accountId, userId } : undefined;
}

export const isSameOwner = (one: Owner | undefined, other: Owner | undefined): boolean =>
	one?.userId === other?.userId && one?.accountId === other?.accountId;

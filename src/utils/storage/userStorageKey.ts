import { type Owner, signedInOwner } from "./signedInOwner";

/** The key of something that belongs to one user. `parts` name it, and the record that it belongs to, if any. */
export const userStorageKey = (
	prefix: string,
	parts: readonly (string | undefined)[],
	owner: Partial<Owner> | undefined = signedInOwner(),
): string => [prefix, owner?.accountId, owner?.userId, ...parts].filter(Boolean).join(":");

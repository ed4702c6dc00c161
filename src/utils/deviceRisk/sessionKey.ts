import { randomUUID } from "@/platform/uuid";

let sessionKey: string | undefined;

/** Sent with sign-in and GraphQL requests. The same key is used until the user signs out. */
export function getSardineSessionKey(): string {
	sessionKey ??= randomUUID();
	return sessionKey;
}

/** Replaces the key, for the next user. */
export function generateNewSardineSessionKey(): string {
	sessionKey = randomUUID();
	return sessionKey;
}

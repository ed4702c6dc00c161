import { randomUUID } from "@/platform/uuid";

let sessionKey: string | undefined;

/** Goes with sign-in and GraphQL requests. One until the person signs out. */
export function getSardineSessionKey(): string {
	sessionKey ??= randomUUID();
	return sessionKey;
}

/** The next person's. */
export function generateNewSardineSessionKey(): string {
	sessionKey = randomUUID();
	return sessionKey;
}

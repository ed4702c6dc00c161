import { createListeners } from "@/utils/listeners";

const { listen, tell } = createListeners();
let session: string | undefined;

/** Called when the product analytics start a session. */
export function beginAnalyticsSession(id: string): void {
	if (id === session) return;
	session = id;
	tell();
}

/** Calls the listener with the id of the current session, and of each new one. */
export function listenToAnalyticsSession(listener: (id: string) => void): () => void {
	const pass = () => session && listener(session);
	pass();
	return listen(pass);
}

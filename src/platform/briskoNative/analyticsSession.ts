import { createListeners } from "@/utils/listeners";

const listeners = createListeners();
let sessionId: string | undefined;

/** Called when the product analytics start a session. */
export function setAnalyticsSession(id: string): void {
	if (id === sessionId) return;
	sessionId = id;
	listeners.notify();
}

/** Calls the listener with the id of the current session, and of each new one. */
export function listenToAnalyticsSession(listener: (id: string) => void): () => void {
	const reportSessionId = () => {
		if (sessionId) listener(sessionId);
	};
	reportSessionId();
	return listeners.subscribe(reportSessionId);
}

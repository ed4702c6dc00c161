import { createListeners } from "@/utils/listeners";

const { listen, tell } = createListeners();
let session: string | undefined;

/** The product's analytics have begun another session. */
export function beginAnalyticsSession(id: string): void {
	if (id === session) return;
	session = id;
	tell();
}

/** Hears of the present session, and of each that follows. */
export function listenToAnalyticsSession(listener: (id: string) => void): () => void {
	const pass = () => session && listener(session);
	pass();
	return listen(pass);
}

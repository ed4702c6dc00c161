import { AppState } from "react-native";
import { isAppInBackground } from "@/utils/appState";
import { storeOptional } from "@/utils/storage";
import type { Draft } from "./drafts";

/** Debounces writing while the user types. In milliseconds. */
export const debounceTime = 300;
/** Limits the debounce for forms that change all the time, for instance during uploads. */
const MAX_DELAY_MS = 2000;

interface PendingWrite {
	key: string;
	draft: Draft;
	/** When the first change was made that isn't stored yet. */
	changedAt: number;
	timer: ReturnType<typeof setTimeout>;
}
let pendingWrite: PendingWrite | undefined;

/** Writes the draft after a short pause in typing. Another form's draft that still waits for that is written at once. */
export function scheduleDraftWrite(key: string, draft: Draft): void {
	if (pendingWrite?.key !== key) writeDraftNow();
	clearTimeout(pendingWrite?.timer);
	const now = Date.now();
	const changedAt = pendingWrite?.changedAt ?? now;
	const maxDelayMs = Math.max(0, changedAt + MAX_DELAY_MS - now);
	const timer = setTimeout(writeDraftNow, Math.min(debounceTime, maxDelayMs));
	pendingWrite = { key, draft, changedAt, timer };
}

/** Cancels the draft's own write: another form may have one that still waits. */
export function cancelDraftWrite(key: string): void {
	if (pendingWrite?.key !== key) return;
	clearTimeout(pendingWrite.timer);
	pendingWrite = undefined;
}

/** Call this before sending something, since the app may end before the response. */
export function writeDraftNow(): void {
	if (!pendingWrite) return;
	const { key, draft } = pendingWrite;
	cancelDraftWrite(key);
	storeOptional(key, draft);
}

// On Android, timers stop in the background, and the app may be ended there.
AppState.addEventListener("change", () => {
	if (isAppInBackground()) writeDraftNow();
});

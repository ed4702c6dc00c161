import { useCallback } from "react";
import { runAll, useForgetPerson } from "@/modules/Authentication/hooks/useForgetPerson";
import { shortcuts } from "@/platform/shortcuts";
import { GEOLOCATION_CACHE_KEY, type LocationTimerSettings } from "@/utils/geolocation";
import { inTime } from "@/utils/inTime";
import { PUSH_TOPICS_KEY, SESSION_STORAGE_KEY, storage } from "@/utils/storage";

/** A dead connection must not hold the person between two businesses. */
const PATIENCE = 5000;

/** It is the same person with the same phone; only whether timers start by themselves is the business's. */
function keepLocationTimers(settings: LocationTimerSettings | undefined): void {
	if (settings) storage.write(GEOLOCATION_CACHE_KEY, { ...settings, mode: undefined });
}

/**
 * Removes from the phone what belongs to one business, before the same person goes on in another. What
 * wasn't sent stays for him. Resolves with a function that puts everything back.
 */
export function useClearStaleData() {
	const forgetPerson = useForgetPerson();
	return useCallback(async (): Promise<() => void> => {
		const before = storage.getAllKeys().map((key) => [key, storage.readString(key)] as const);
		const timers = storage.readObject<LocationTimerSettings>(GEOLOCATION_CACHE_KEY);
		const { essential, rest } = forgetPerson({ keepsIdentity: true });
		storage.removeCache();
		keepLocationTimers(timers);
		const shortcutsGone = runAll([() => shortcuts.replaceAll([])]);
		await essential;
		await inTime(Promise.all([rest, shortcutsGone]), PATIENCE).catch(() => undefined);
		return () => {
			// Who is signed in is written anew, with his tokens; which topics to leave has grown since.
			const own = [SESSION_STORAGE_KEY, PUSH_TOPICS_KEY];
			for (const [key, value] of before)
				if (value !== undefined && !own.includes(key)) storage.write(key, value);
		};
	}, [forgetPerson]);
}

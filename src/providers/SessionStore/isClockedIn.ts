import { useCallback, useLayoutEffect } from "react";
import { generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache/LocalCacheKeys";
import { remember, signedInOwner, storage } from "@/utils/storage";
import { useClockingStore } from "./sessionStore";

/** Each person has a flag of his own: on a shared phone the next one isn't clocked in. */
export const generateCacheKeyForTimeSheetClockedInState = (): string =>
	generateLocalCacheKey(LocalCacheKeys.TIME_SHEET_CLOCKED_IN_STATE, signedInOwner());

/**
 * Whether time outside visits runs, or goes on when the running visit ends, as far as this phone knows: for the buttons, and
 * for code without screens. A stop is sent with it, but what follows is for the day's entries to say, which another phone
 * may have changed (`clockedInSince`).
 */
export const isClockedIn = (): boolean =>
	storage.readBoolean(generateCacheKeyForTimeSheetClockedInState()) ?? false;

export function useIsClockedIn(): [boolean, setIsClockedIn: (value: boolean) => void] {
	const [shown, show] = useClockingStore();
	useLayoutEffect(() => show(isClockedIn()), [show]);
	const setIsClockedIn = useCallback(
		(value: boolean) => {
			show(value);
			remember(generateCacheKeyForTimeSheetClockedInState(), value);
		},
		[show],
	);
	return [shown, setIsClockedIn];
}
